/*
 * Shows a poster picture with a caption, a title and a play button centred on it. It takes no
 * props: the texts and the picture come from the shared samples, and a press on the button shows
 * an alert.
 */
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { alert } from "@platform/alert";
import { useTranslation } from "react-i18next";
import { TouchableOpacity, View } from "react-native";
import { Icon } from "../../DesignSystem/Icon/Icon";
import { CaptionedPicture } from "../shared/CaptionedPicture";
import { Copy } from "../shared/Copy";
import { samples } from "../shared/samples";

/**
 * Read once when the module loads, so later renders show the same texts.
 */
const { caption, title } = samples.season;
const play = () => alert("Info", "This should open the video. We need a sample video for this case");

export function VideoWithoutCta() {
  // The button holds nothing but an icon, so its translated label is what screen readers announce.
  const { t } = useTranslation();
  return (
    <CaptionedPicture image_url={samples.pictures.poster} imageTestID="video-poster">
      <View style={tailwind`grow items-center justify-center px-4 py-6`}>
        <Copy look="caption" centered>
          {caption}
        </Copy>
        <Copy look="largeTitle" white centered>
          {title}
        </Copy>
        <TouchableOpacity
          accessibilityRole="button"
          aria-label={t("video.play")}
          onPress={play}
          style={tailwind`mt-4 p-2`}
          {...testProperties("play-button")}
        >
          <Icon iconName="Video" width={40} height={40} className="text-white" />
        </TouchableOpacity>
      </View>
    </CaptionedPicture>
  );
}
