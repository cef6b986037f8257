import { Images } from "@themes/Images";
import { Image } from "react-native";

export const EmptyImage = () => <Image source={Images.img_empty_address} />;
