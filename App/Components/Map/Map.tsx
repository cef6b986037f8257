import { tailwind } from "@lib/pure/tailwind";
import { MapView } from "@platform/MapView";
import type { MapRegion } from "@platform/MapView.types";
import { Images } from "@themes";
import { Image, View } from "react-native";

type MapProps = {
  region?: MapRegion;
  /** The map was moved under the pin. */
  onRegionChange?: (region: MapRegion) => void;
};

/** A map that is moved under a pin in its middle. */
export default function PinMap({ region, onRegionChange }: MapProps) {
  if (!region) return null;
  return (
    <View style={tailwind`flex-1`}>
      <MapView region={region} onMove={onRegionChange} style={tailwind`flex-1`} />
      <View style={styles.pin}>
        <Image source={Images.pinLocation} style={styles.picture} />
      </View>
    </View>
  );
}

const styles = {
  pin: { position: "absolute", left: "47%", top: "46%", pointerEvents: "none" },
  picture: { width: 30, height: 30 },
} as const;
