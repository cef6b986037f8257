/*
 * Puts a title into a header action, black unless tinted.
 */
import { Colors } from "@themes";
import { Text } from "../Text/Text";
import { HeaderAction, type HeaderActionProps } from "./HeaderAction";

type TextActionProps = HeaderActionProps & { title?: string };

/**
 * tintColor is taken out here to colour the text; HeaderAction doesn't accept it.
 */
export const TextAction = ({ title, tintColor = Colors.black, ...props }: TextActionProps) => (
  <HeaderAction {...props} className="ml-4">
    <Text maxFontSizeMultiplier={1.3} style={{ color: tintColor }}>
      {title}
    </Text>
  </HeaderAction>
);
