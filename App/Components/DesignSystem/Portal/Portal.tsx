import { tailwind } from "@lib/pure/tailwind";
import { tellAboveSheet } from "@lib/ToastHelper";
import { onBackPress } from "@platform/backPress";
import { focusOn, keepFocus, outOfReach } from "@platform/focus";
import { openWork } from "@platform/openWork";
import { spendTap } from "@platform/secondTap";
import { NavigationContext, NavigationRouteContext } from "@react-navigation/native";
import {
  type ComponentRef,
  createContext,
  type PropsWithChildren,
  type ReactNode,
  use,
  useEffect,
  useEffectEvent,
  useId,
  useLayoutEffect,
  useRef,
  useState,
} from "react";
import { Platform, View, type ViewStyle } from "react-native";

/** The layer that was opened last lies on top, and only it can be reached. */
type Opening = { order: number; restoreFocus: () => void };
type Layer = { id: string; label?: string; opening?: Opening; content: ReactNode };
type SetLayer = (id: string, layer?: Layer) => void;

const HostContext = createContext<SetLayer | undefined>(undefined);

const withLayer = (layers: readonly Layer[], id: string, layer?: Layer) => {
  if (!layer) return layers.filter((other) => other.id !== id);
  const isKnown = layers.some((other) => other.id === id);
  return isKnown ? layers.map((other) => (other.id === id ? layer : other)) : [...layers, layer];
};

/** A browser scrolls "hidden" content to what gets the focus: a sheet on its way up would stay too high. */
const clipped = { overflow: Platform.OS === "web" ? "clip" : "hidden" } as ViewStyle;

/** Draws what its portals hold over its children. A host within a host leaves the work to the outer one. */
export function PortalHost({ children }: PropsWithChildren) {
  return use(HostContext) ? children : <OuterHost>{children}</OuterHost>;
}

function OuterHost({ children }: PropsWithChildren) {
  const [layers, setLayers] = useState<readonly Layer[]>([]);
  const [setLayer] = useState<SetLayer>(
    () => (id: string, layer?: Layer) => setLayers((current) => withLayer(current, id, layer)),
  );
  const top = Math.max(0, ...layers.map(({ opening }) => opening?.order ?? 0));

  return (
    <HostContext value={setLayer}>
      <View style={[tailwind`flex-1`, clipped]}>
        <View style={tailwind`flex-1`} {...outOfReach(top > 0)}>
          {children}
        </View>
        {layers.map(({ id, ...layer }) => (
          <LayerView key={id} {...layer} isOnTop={layer.opening?.order === top} />
        ))}
      </View>
    </HostContext>
  );
}

function LayerView({ label, opening, content, isOnTop }: Omit<Layer, "id"> & { isOnTop: boolean }) {
  const view = useRef<ComponentRef<typeof View>>(null);

  useEffect(() => {
    if (!opening) return;
    focusOn(view.current);
    return opening.restoreFocus;
  }, [opening]);

  return (
    <View
      ref={view}
      pointerEvents="box-none"
      role={opening && "dialog"}
      aria-modal={!!opening}
      aria-label={label}
      tabIndex={-1}
      style={[tailwind`absolute inset-0`, { zIndex: opening?.order, outlineWidth: 0, outlineStyle: "solid" }]}
      {...outOfReach(!isOnTop)}
    >
      {content}
    </View>
  );
}

type PortalProps = PropsWithChildren<{
  /** An open layer takes the focus and covers the screen; a closed one is only drawn. */
  isOpen: boolean;
  /** The back button of Android, the Escape key of a keyboard. */
  onBack: () => void;
  /** What a screen reader calls the layer. */
  label?: string;
}>;

/** Draws its children above the whole screen, headers and tab bars too. */
export function Portal(props: PortalProps) {
  if (use(HostContext)) return <Sender {...props} />;
  return (
    <PortalHost>
      <Sender {...props} />
    </PortalHost>
  );
}

let openings = 0;
const nextOrder = () => ++openings;

function Sender({ isOpen, onBack, label, children }: PortalProps) {
  const id = useId();
  const setLayer = use(HostContext);
  const navigation = use(NavigationContext);
  const route = use(NavigationRouteContext);
  const opening = useRef<Opening>(undefined);
  const goBack = useEffectEvent(onBack);

  useEffect(() => (isOpen ? openWork.begin() : undefined), [isOpen]);
  useEffect(() => (isOpen ? tellAboveSheet() : undefined), [isOpen]);

  useLayoutEffect(() => {
    if (!isOpen) return;
    opening.current = { order: nextOrder(), restoreFocus: keepFocus() };
    const stopListening = onBackPress(() => {
      goBack();
      return true;
    });
    spendTap();
    return () => {
      opening.current = undefined;
      stopListening();
      spendTap();
    };
  }, [isOpen]);

  useEffect(() => {
    if (!isOpen) return;
    // Not every browser keeps its back button from leaving the screen: the layer would cover the next one.
    return navigation?.addListener("blur", () => goBack());
  }, [isOpen, navigation]);

  // The content leaves its screen, and takes the screen's navigation along.
  const content = (
    <NavigationContext value={navigation}>
      <NavigationRouteContext value={route}>{children}</NavigationRouteContext>
    </NavigationContext>
  );
  useLayoutEffect(() => setLayer?.(id, { id, label, opening: opening.current, content }));
  useLayoutEffect(() => () => setLayer?.(id), [id, setLayer]);

  return null;
}
