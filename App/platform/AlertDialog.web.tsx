/*
 * Shows a question as a modal card and passes on the one answer it gets. Button presses, the
 * Escape key, the browser's back button and a click on the shade all end in `close`, which tells
 * the parent first and then runs the answer. The modal is open for as long as the component is
 * mounted, so it is `onClose` that has to take it away.
 */
import { type ComponentRef, useEffect, useEffectEvent, useId, useRef } from "react";
import { type AlertButton, Modal, Pressable, StyleSheet, Text, View } from "react-native";
import { onBackPress } from "./backPress";

export type Question = {
  title: string;
  message?: string;
  buttons: AlertButton[];
  /**
   * Makes the question one that can be left unanswered: a click on the shade counts only with it,
   * and Escape and back then call it instead of a button.
   */
  onDismiss?: () => void;
};

type AlertDialogProps = { question: Question; onClose: () => void };

export function AlertDialog({ question, onClose }: AlertDialogProps) {
  const { title, message, buttons, onDismiss } = question;
  const id = useId();
  const preferred = useRef<ComponentRef<typeof View>>(null);
  // The button in bold that gets the focus: the first preferred one, otherwise the last. Of "No"
  // and "Yes" without a preference it is "Yes".
  const main = buttons.find((button) => button.isPreferred) ?? buttons.at(-1);
  // Exactly two buttons stand side by side; one, or three and more, are stacked.
  const isRow = buttons.length === 2;

  // Runs once, on mounting: a later render must not pull the focus back from where the user has
  // moved it.
  useEffect(() => preferred.current?.focus(), []);

  // The order matters: an answer may open the next question, and closing after it could take that
  // one away.
  const close = (answer?: () => void) => {
    onClose();
    answer?.();
  };
  const press = (button: AlertButton) => close(() => button.onPress?.());

  /** The Escape key is the cancel button, or the only one. */
  const cancel = () => {
    // Two buttons of which none has the style "cancel" give `false`: without `onDismiss` the key
    // then does nothing and the question stays.
    const button = buttons.find(({ style }) => style === "cancel") ?? (buttons.length === 1 && buttons[0]);
    if (onDismiss) close(onDismiss);
    else if (button) press(button);
  };

  /** The browser's back button answers the question, or waits for its answer: it doesn't leave the screen below. */
  const goBack = useEffectEvent(() => {
    // True is returned even when `cancel` found nothing to do, which is the case where the
    // question goes on waiting.
    cancel();
    return true;
  });
  // Subscribed once, while the effect event still reaches the `cancel` of the latest render. What
  // `onBackPress` returns serves as the effect's cleanup.
  useEffect(() => onBackPress(() => goBack()), []);

  return (
    <Modal
      transparent
      animationType="fade"
      onRequestClose={cancel}
      aria-labelledby={`${id}title`}
      aria-describedby={`${id}message`}
    >
      <View
        style={styles.shade}
        onPointerUp={({ target, currentTarget }) => onDismiss && target === currentTarget && close(onDismiss)}
      >
        <View style={styles.card}>
          <View style={styles.texts}>
            <Text id={`${id}title`} role="heading" style={styles.title}>
              {title}
            </Text>
            {!!message && (
              <Text id={`${id}message`} style={styles.message}>
                {message}
              </Text>
            )}
          </View>
          <View style={isRow && styles.row}>
            {buttons.map((button, index) => (
              <Pressable
                // biome-ignore lint/suspicious/noArrayIndexKey: the buttons of an alert never change
                key={index}
                ref={button === main ? preferred : undefined}
                role="button"
                onPress={() => press(button)}
                style={({ pressed }) => [styles.button, isRow && styles.half, pressed && styles.pressed]}
              >
                <Text
                  style={[
                    styles.label,
                    button === main && styles.main,
                    button.style === "destructive" && styles.destructive,
                  ]}
                >
                  {button.text}
                </Text>
              </Pressable>
            ))}
          </View>
        </View>
      </View>
    </Modal>
  );
}

/** The shop's own faces, by name: the theme lies above this folder. */
const BOOK = { fontFamily: "GothamBook" };
const MEDIUM = { fontFamily: "GothamMedium" };
const LINE = { borderColor: "#e5e5e5" };

/**
 * In the label's list later styles win: `main` replaces the font of `label` and `destructive` its
 * colour, so one button can show both.
 */
const styles = StyleSheet.create({
  shade: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    padding: 24,
    backgroundColor: "rgba(0, 0, 0, 0.4)",
  },
  card: {
    width: "100%",
    maxWidth: 320,
    borderRadius: 16,
    overflow: "hidden",
    backgroundColor: "#ffffff",
  },
  texts: { gap: 8, paddingHorizontal: 20, paddingVertical: 24 },
  title: { ...MEDIUM, fontSize: 17, lineHeight: 22, textAlign: "center", color: "#181818" },
  message: { ...BOOK, fontSize: 15, lineHeight: 21, textAlign: "center", color: "#545454" },
  /** The first button's line lies outside of the card. */
  row: { flexDirection: "row", flexWrap: "wrap", marginLeft: -1 },
  button: {
    ...LINE,
    minHeight: 48,
    padding: 12,
    justifyContent: "center",
    borderTopWidth: 1,
    outlineOffset: -7, // clear of the card's round corners
  },
  /** One whose text needs more takes a row of its own. */
  half: { flexGrow: 1, minWidth: "50%", borderLeftWidth: 1 },
  pressed: { backgroundColor: "#f3f2f0" },
  label: { ...BOOK, fontSize: 16, textAlign: "center", color: "#181818" },
  main: MEDIUM,
  destructive: { color: "#c62828" },
});
