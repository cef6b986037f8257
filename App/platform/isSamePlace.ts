import type { MapPoint } from "./MapView.types";

export const near = (one: number, other: number) => Math.abs(one - other) < 0.0002;

/** To some twenty metres: no map stops quite where it was told to. */
export const isSamePlace = (one: MapPoint, other: MapPoint) =>
  near(one.latitude, other.latitude) && near(one.longitude, other.longitude);
