import type { ComponentType, ReactElement } from "react";
import type { StyleProp, ViewStyle } from "react-native";

export type MapPoint = { latitude: number; longitude: number };

/** A centre, and how many degrees the map shows around it. */
export type MapRegion = MapPoint & { latitudeDelta: number; longitudeDelta: number };

export type MapPin = MapPoint & {
  id: string;
  /** Read to who can't see the map. */
  name: string;
  /** Its lower edge's middle stands on the point. */
  icon: ReactElement;
  isSelected?: boolean;
};

export type MapRoute = {
  points: MapPoint[];
  color: string;
  width: number;
  /** Points left free around it. */
  margins: { horizontal: number; vertical: number };
};

export type MapViewComponent = ComponentType<{
  /** Shown at first, and again whenever it changes. */
  region: MapRegion;
  /** The user has moved the map. */
  onMove?: (region: MapRegion) => void;
  showsUserLocation?: boolean;
  pins?: MapPin[];
  onPinPress?: (id: string) => void;
  /** A line on the map, brought into view as a whole. */
  route?: MapRoute;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}>;
