/*
 * Draws a map of tiles in the browser, with the route, the user's own position and the pins laid
 * over it. The view is measured first; from its size and the region, or the box around the route,
 * come the centre and zoom given to the tiles. Changes come back through `onBoundsChanged`: those
 * that only match what was asked for are dropped, the others wait in a ref until no pointer is
 * down and then go to `onMove`.
 */
import { Overlay, type PigeonProps, Map as Tiles } from "pigeon-maps";
import { useEffect, useRef, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { isSamePlace, near } from "./isSamePlace";
import type { MapPoint, MapRegion, MapRoute, MapViewComponent } from "./MapView.types";

const NO_MARGINS = { horizontal: 0, vertical: 0 };

export const MapView: MapViewComponent = (props) => {
  const { region, onMove, showsUserLocation = false, pins = [], onPinPress, route, style, testID } = props;
  // Unknown until the first layout; no tiles are drawn before both sides are more than zero, as
  // the zoom depends on them.
  const [size, setSize] = useState<Size>();
  const position = useOwnPosition(showsUserLocation);
  // The latest region not yet told to `onMove`. Like `isHeld` it is a ref, since changing it needs
  // no render.
  const moved = useRef<MapRegion>(undefined);
  const isHeld = useRef(false);

  // A route with points goes before `region`; one without points leaves the region in force.
  const shown = route?.points.length ? regionAround(route.points) : region;
  const center: [number, number] = [shown.latitude, shown.longitude];
  const zoom = size && zoomFor(shown, size, route?.margins ?? NO_MARGINS);

  /** The map may pause under the finger: its move ends when it is let go. */
  const tellMove = () => {
    // Called from two places, so it must be harmless to call twice: once told, the move is cleared
    // and a second call finds nothing.
    if (isHeld.current || !moved.current) return;
    onMove?.(moved.current);
    moved.current = undefined;
  };

  return (
    <View
      ref={hideBrokenTiles}
      style={[styles.map, style]}
      testID={testID}
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
      onPointerDown={() => {
        isHeld.current = true;
      }}
      onPointerUp={() => {
        isHeld.current = false;
        // Leaves the map a moment to report where it came to rest. If it is held again within
        // these 100 ms, the move goes on waiting.
        setTimeout(tellMove, 100);
      }}
    >
      {!!size?.width && !!size.height && (
        <Tiles
          center={center}
          zoom={zoom}
          width={size.width}
          height={size.height}
          provider={tileAddress}
          attribution={false}
          attributionPrefix={false}
          onBoundsChanged={({
            center: [latitude, longitude],
            zoom: newZoom,
            bounds: { ne, sw },
            initial,
          }) => {
            // The map also reports the moves that new props cause; telling those would take them
            // for the user's. The fallback for `zoom` only satisfies the type: with tiles on
            // screen it is known.
            const isOurs = isSamePlace({ latitude, longitude }, shown) && near(newZoom, zoom ?? newZoom);
            if (initial || isOurs) return;
            // The corners are pairs of latitude and longitude: from 19.3 in the south to 19.5 in
            // the north gives a `latitudeDelta` of 0.2.
            moved.current = {
              latitude,
              longitude,
              latitudeDelta: ne[0] - sw[0],
              longitudeDelta: ne[1] - sw[1],
            };
            // Without a pointer down, as when zooming with the wheel, the move is told at once.
            tellMove();
          }}
        >
          {route && <Line route={route} />}
          {position && (
            <Overlay anchor={[position.latitude, position.longitude]}>
              <View style={[styles.onPoint, styles.dot]} />
            </Overlay>
          )}
          {pins.map((pin) => (
            <Overlay
              key={pin.id}
              anchor={[pin.latitude, pin.longitude]}
              style={pin.isSelected ? { zIndex: 1 } : undefined}
            >
              <Pressable
                role="button"
                aria-label={pin.name}
                onPress={() => onPinPress?.(pin.id)}
                style={styles.abovePoint}
              >
                {pin.icon}
              </Pressable>
            </Overlay>
          ))}
        </Tiles>
      )}
    </View>
  );
};

/** The map gives its children its own measures. */
function Line({ route, latLngToPixel, mapState }: PigeonProps & { route: MapRoute }) {
  if (!latLngToPixel || !mapState) return null;
  // With centre and zoom: the function is always the same, and what it gave before would be kept.
  const { center, zoom } = mapState;
  // Each point becomes a pair such as "120,80", the form that `points` of a polyline takes.
  const points = route.points.map(({ latitude, longitude }) =>
    latLngToPixel([latitude, longitude], center, zoom).join(),
  );
  // The drawing covers the whole map, so it must let pointers through to what lies below.
  return (
    <svg
      aria-hidden="true"
      width={mapState.width}
      height={mapState.height}
      style={{ position: "absolute", pointerEvents: "none" }}
    >
      <polyline
        points={points.join(" ")}
        fill="none"
        stroke={route.color}
        strokeWidth={route.width}
        strokeLinejoin="round"
        strokeLinecap="round"
      />
    </svg>
  );
}

/** Where the user is, once the browser may tell. */
function useOwnPosition(isWanted: boolean) {
  const [position, setPosition] = useState<MapPoint>();
  useEffect(() => {
    // Asking for the state of the permission doesn't prompt the user; the position is read only
    // once it is granted, now or by a later change.
    if (!isWanted || !navigator.permissions) return;
    let permission: PermissionStatus | undefined;
    const read = () => {
      if (permission?.state !== "granted") return;
      navigator.geolocation.getCurrentPosition(
        ({ coords }) => setPosition(coords),
        () => {},
      );
    };
    navigator.permissions.query({ name: "geolocation" }).then((status) => {
      permission = status;
      permission.addEventListener("change", read);
      read();
    });
    return () => permission?.removeEventListener("change", read);
  }, [isWanted]);
  // The last position stays in state when it isn't wanted, and shows again at once when it is.
  return isWanted ? position : undefined;
}

/** A part of the map that doesn't come leaves its place empty: a browser would draw the mark of a broken picture. */
function hideBrokenTiles(map: unknown) {
  if (!(map instanceof HTMLElement)) return;
  const judge = ({ target, type }: Event) => {
    // A picture that loads after a failure must be made visible again, hence both events.
    if (target instanceof HTMLImageElement) target.style.visibility = type === "error" ? "hidden" : "";
  };
  // Pictures tell it only to themselves: what is above them has to listen on the way down.
  for (const type of ["error", "load"]) map.addEventListener(type, judge, true);
  // React runs this when the element goes. The listeners are only found with the same function and
  // the same capture flag.
  return () => {
    for (const type of ["error", "load"]) map.removeEventListener(type, judge, true);
  };
}

type Size = { width: number; height: number };

/**
 * The middle and the extent of the box around the points. Latitudes 19.2 and 19.6 give 19.4 and
 * 0.4; a single point gives an extent of zero, which `zoomFor` turns into the closest zoom. There
 * must be at least one point.
 */
function regionAround(points: MapPoint[]): MapRegion {
  const latitudes = points.map(({ latitude }) => latitude);
  const longitudes = points.map(({ longitude }) => longitude);
  const [south, north] = [Math.min(...latitudes), Math.max(...latitudes)];
  const [west, east] = [Math.min(...longitudes), Math.max(...longitudes)];
  return {
    latitude: (south + north) / 2,
    longitude: (west + east) / 2,
    latitudeDelta: north - south,
    longitudeDelta: east - west,
  };
}

/**
 * Side of a tile in pixels; at zoom 0 one tile holds the whole world, and each further level
 * doubles its width.
 */
const TILE = 256;
const CLOSEST = 18;

/** The largest zoom that shows the region whole: on the map's projection, degrees of latitude grow to the poles. */
function zoomFor(region: MapRegion, size: Size, margins: MapRoute["margins"]): number {
  // `share` is the part of the world's width to be shown. For 512 pixels and 1/512 of the world:
  // 512 / 256 * 512 = 1024, so zoom 10.
  const fits = (room: number, share: number) => Math.log2(room / TILE / share);
  // At 60 degrees the cosine is 0.5: a degree of latitude takes twice the height it has at the
  // equator.
  const stretch = Math.cos((region.latitude * Math.PI) / 180);
  const zoom = Math.min(
    fits(size.width - 2 * margins.horizontal, region.longitudeDelta / 360),
    fits(size.height - 2 * margins.vertical, region.latitudeDelta / stretch / 360),
  );
  // A share of zero gives infinity above, which ends here as 18; a region too wide for the view
  // ends at 1.
  return Math.max(1, Math.min(CLOSEST, zoom));
}

function tileAddress(x: number, y: number, z: number) {
  const template = process.env.EXPO_PUBLIC_MAP_TILES ?? "";
  return template.replace("{x}", String(x)).replace("{y}", String(y)).replace("{z}", String(z));
}

/**
 * An overlay's top left corner lies on its point, and the shifts go by the element's own size: an
 * icon 40 wide and 50 high moves 20 left and 50 up, so its lower edge's middle meets the point.
 * The dot is centred on it instead.
 */
const styles = StyleSheet.create({
  map: { overflow: "hidden", backgroundColor: "#f3f2f0" },
  abovePoint: { transform: "translate(-50%, -100%)" },
  onPoint: { transform: "translate(-50%, -50%)" },
  dot: {
    width: 18,
    height: 18,
    borderRadius: 9,
    borderWidth: 3,
    borderColor: "#ffffff",
    backgroundColor: "#1a73e8",
    boxShadow: "0 1px 4px rgba(0, 0, 0, 0.4)",
  },
});
