import type { CropPicture } from "@platform/photos.types";
import { type ComponentProps, useState } from "react";
import { PictureCropper } from "./PictureCropper";

/** Asks for a part of a picture. The element has to stand on the screen, and is there while it asks. */
export function usePictureCropper() {
  const [question, setQuestion] = useState<ComponentProps<typeof PictureCropper>>();

  const cropPicture: CropPicture = (picture) =>
    new Promise((resolve) => {
      const onDone: typeof resolve = (part) => {
        setQuestion(undefined);
        resolve(part);
      };
      setQuestion({ picture, onDone });
    });

  return { cropPicture, cropper: question && <PictureCropper {...question} /> };
}
