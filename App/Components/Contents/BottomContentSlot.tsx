import { RemoteComponent } from "@components/RemoteComponent/RemoteComponent";
import { useConfigScreenRemote } from "@domain/content";

/** The notice of a shopping screen. The content server delivers it and can switch it off everywhere. */
export function BottomContentSlot({ onClose }: { onClose: () => void }) {
  const { home } = useConfigScreenRemote();
  if (home?.showContentSlot !== true) return null;
  return <RemoteComponent path="Components/Home/BottomContentSlot" onClose={onClose} />;
}
