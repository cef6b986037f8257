/*
 * Lets a story show a sheet that opens through its handle: it holds the ref, draws the button and
 * passes the other props on.
 */
import type { PageSheetHandle } from "@components/DesignSystem/PageSheet/PageSheet";
import { type ComponentType, type Ref, useRef } from "react";
import { Button } from "react-native";

type WithHandle = { ref?: Ref<PageSheetHandle> };

type SheetOpenerProps<Props extends WithHandle> = Omit<Props, "ref"> & { of: ComponentType<Props> };

/** A sheet and the button that opens it: `<SheetOpener of={CardSheet} onSubmit={noop} />`. */
export function SheetOpener<Props extends WithHandle>({ of, ...props }: SheetOpenerProps<Props>) {
  // TypeScript can't prove that the remaining props and a ref add up to Props again, hence the
  // cast; callers are still checked by SheetOpenerProps.
  const Sheet = of as ComponentType<WithHandle>;
  const sheet = useRef<PageSheetHandle>(null);
  return (
    <>
      <Button title="open" onPress={() => sheet.current?.open()} />
      <Sheet {...props} ref={sheet} />
    </>
  );
}
