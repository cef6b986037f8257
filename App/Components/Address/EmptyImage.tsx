import { Images } from "@themes/Images";
import { Image } from "react-native";

export const EmptyImage = () => (
  // A browser learns its own size only with the picture: the text below would move.
  <Image source={Images.img_empty_address} style={{ width: 220, height: 176 }} />
);
