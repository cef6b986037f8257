import { useEffect, useRef, useState } from "react";
import { Platform } from "react-native";
import NativeMapView, { Marker, Polyline, PROVIDER_GOOGLE } from "react-native-maps";
import { isSamePlace } from "./isSamePlace";
import type { MapPin, MapViewComponent } from "./MapView.types";

/** Without a key of Google's, iPhones show the system's own map. Android has Google's alone. */
const provider = process.env.EXPO_PUBLIC_GOOGLE_MAPS_IOS_KEY ? PROVIDER_GOOGLE : undefined;
const isGoogles = Platform.OS === "android" || !!provider;

export const MapView: MapViewComponent = (props) => {
  const { region, onMove, showsUserLocation, pins = [], onPinPress, route, style, testID } = props;
  const map = useRef<NativeMapView>(null);
  const [isReady, setReady] = useState(false);

  useEffect(() => {
    if (!isReady || !route?.points.length) return;
    const { horizontal, vertical } = route.margins;
    const edgePadding = { left: horizontal, right: horizontal, top: vertical, bottom: vertical };
    map.current?.fitToCoordinates(route.points, { edgePadding, animated: true });
  }, [isReady, route]);

  return (
    <NativeMapView
      ref={map}
      provider={provider}
      region={region}
      onRegionChangeComplete={(moved, { isGesture }) => {
        // Apple's map doesn't tell gestures: there a move is what leads away from the region.
        if (isGoogles ? isGesture : !isSamePlace(moved, region)) onMove?.(moved);
      }}
      onMapReady={() => setReady(true)}
      showsUserLocation={showsUserLocation}
      style={style}
      testID={testID}
    >
      {pins.map((pin, index) => (
        <Pin key={`${pin.id} ${pin.isSelected}`} pin={pin} zIndex={index} onPress={onPinPress} />
      ))}
      {route && <Polyline coordinates={route.points} strokeColor={route.color} strokeWidth={route.width} />}
    </NativeMapView>
  );
};

type PinProps = { pin: MapPin; zIndex: number; onPress?: (id: string) => void };

function Pin({ pin, zIndex, onPress }: PinProps) {
  // A map that watches a hundred icons for changes stutters: each is watched until it is drawn.
  const [isDrawn, setDrawn] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setDrawn(true), 500);
    return () => clearTimeout(timer);
  }, []);
  return (
    <Marker
      identifier={pin.id}
      coordinate={pin}
      zIndex={zIndex}
      accessibilityLabel={pin.name}
      tracksViewChanges={!isDrawn}
      onPress={() => onPress?.(pin.id)}
    >
      {pin.icon}
    </Marker>
  );
}
