/*
 * Lines up share, search and bag, in that order, each behind its own flag. A flag left out hides
 * its button.
 */
import { tailwind } from "@lib/pure/tailwind";
import { type PressableProps, View } from "react-native";
import { BagIcon, SearchIcon, ShareIcon } from "./HeaderElements";

type HeaderRightProps = {
  showShare?: boolean;
  showSearch?: boolean;
  showBag?: boolean;
  /**
   * ShareIcon has no default action, so showShare needs this to be of use.
   */
  onShare?: PressableProps["onPress"];
  /** Replaces opening the search. */
  onSearch?: () => void;
};

/** The buttons at the right of a shopping header. */
export const HeaderRight = ({ showShare, showSearch, showBag, onShare, onSearch }: HeaderRightProps) => (
  <View style={tailwind`flex-row items-center elevation-10`}>
    {showShare && <ShareIcon onClick={onShare} />}
    {showSearch && <SearchIcon onClick={onSearch} />}
    {showBag && <BagIcon />}
  </View>
);
