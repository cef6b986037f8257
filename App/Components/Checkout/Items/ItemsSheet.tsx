/*
 * Lists every line of the order in a scrolling sheet under a header with a back button. The ref
 * goes straight to `PageSheet`, so the owner controls it directly.
 */
import { tailwind } from "@lib/pure/tailwind";
import type { Ref } from "react";
import PageSheet, { type PageSheetHandle } from "../../DesignSystem/PageSheet/PageSheet";
import { PageSheetHeader } from "../PageSheetHeader";
import { Item, type LineItem } from "./Item";

type ItemsSheetProps = {
  ref?: Ref<PageSheetHandle>;
  items?: readonly LineItem[];
  /** Called by the button in the header. The sheet stays open: its owner closes it. */
  onClose?: () => void;
};

const TITLE = "Your Order Details";
/**
 * Space below a row, given to all but the last: of three rows, those at index 0 and 1 get it,
 * while the third gets `false`, which React Native ignores as a style.
 */
const apart = tailwind`mb-5 pb-[10px]`;

export const ItemsSheet = ({ ref, items = [], onClose }: ItemsSheetProps) => (
  <PageSheet
    ref={ref}
    modalTopOffset={95}
    HeaderComponent={<PageSheetHeader title={TITLE} onBackPress={() => onClose?.()} />}
    scrollViewProps={{ showsVerticalScrollIndicator: false }}
    aria-label={TITLE}
  >
    {items.map((item, index) => (
      <Item key={item.itemId} {...item} style={index < items.length - 1 && apart} />
    ))}
  </PageSheet>
);
