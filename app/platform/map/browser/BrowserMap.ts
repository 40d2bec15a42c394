import { type LatLng, latLng, Map as LeafletMap, point } from 'leaflet';

import { ignoreBlindPresses } from '../../ignoreBlindPresses';
import {
  type Camera,
  cameraAround,
  cameraForRegion,
  MAX_ZOOM,
  MIN_ZOOM,
  type Point,
  type Region,
  regionOfCamera,
  sizeInside,
} from '../camera';
import { resolveMapStyle } from '../mapLayers';
import type { FitOptions, MapViewHandle, MapViewProps } from '../mapView';
import { GroundLayer, LEAFLET_ZOOM_OFFSET } from './GroundLayer';

const FLIGHT_SECONDS = 0.6;
const PAN_SECONDS = 0.45;
/** In milliseconds. Every zoom that Leaflet has begun has ended by then. */
const ZOOM_TIMEOUT = 500;
/** The same deltas give a slightly different zoom at each latitude, which is not worth rendering the tiles again. */
const ZOOM_TOLERANCE = 0.02;
/** A pin that gets the keyboard focus is moved this many points away from the edges. */
const FOCUS_MARGIN = 60;

export const toLatLng = ({ latitude, longitude }: Point) => latLng(latitude, longitude);

const toPoint = (position: LatLng): Point => {
  const { lat, lng } = position.wrap();
  return { latitude: lat, longitude: lng };
};

/** Adapts Leaflet, which knows neither regions nor insets, to the map view's interface. */
export class BrowserMap implements MapViewHandle {
  readonly leaflet: LeafletMap;
  /** A mouse drag that begins on a pin ends in a click on it. */
  wasDragged = false;
  private target?: Camera;
  private isFlying = false;

  constructor(
    container: HTMLElement,
    private readonly getProps: () => MapViewProps,
  ) {
    const { tilesURL, mapStyle, startRegion, isInForm } = getProps();
    this.leaflet = new LeafletMap(container, {
      zoomControl: false,
      attributionControl: false,
      boxZoom: false,
      trackResize: false,
      worldCopyJump: true,
      zoomSnap: 0,
      minZoom: MIN_ZOOM + LEAFLET_ZOOM_OFFSET,
      maxZoom: MAX_ZOOM + LEAFLET_ZOOM_OFFSET,
    });
    this.moveTo(cameraForRegion(startRegion, this.size), false);
    this.leaflet.addLayer(new GroundLayer(tilesURL, resolveMapStyle(mapStyle)));

    container.addEventListener('pointerdown', () => (this.wasDragged = false));
    // Leaflet focuses a pressed map, and the browser would scroll it into view before the press is located.
    container.addEventListener('mousedown', () => container.focus({ preventScroll: true }), true);
    if (isInForm) {
      const { scrollWheelZoom } = this.leaflet;
      scrollWheelZoom.disable();
      this.leaflet.on('focus', () => scrollWheelZoom.enable()).on('blur', () => scrollWheelZoom.disable());
    }
    this.leaflet.on({
      click: ({ latlng, originalEvent }) =>
        ignoreBlindPresses(() => getProps().onPress(toPoint(latlng)))(originalEvent),
      dragstart: () => {
        this.wasDragged = true;
        getProps().onPanDrag();
      },
      moveend: () => {
        this.isFlying = false;
        getProps().onRegionChangeComplete(regionOfCamera(this.camera, this.size));
      },
    });
  }

  animateToRegion(region: Region) {
    const zoom = this.isFlying && this.target ? this.target.zoom : this.zoom;
    this.moveTo(cameraForRegion(region, this.size, zoom), true);
  }

  fitToCoordinates(points: readonly Point[], { edgePadding, animated = true }: FitOptions = {}) {
    this.moveTo(cameraAround(points, this.size, edgePadding), animated);
  }

  bringIntoView(coordinates: Point) {
    const { top, right, bottom, left } = this.getProps().insets;
    this.leaflet.panInside(toLatLng(coordinates), {
      paddingTopLeft: [left + FOCUS_MARGIN, top + FOCUS_MARGIN],
      paddingBottomRight: [right + FOCUS_MARGIN, bottom + FOCUS_MARGIN],
    });
  }

  /** Leaflet doesn't cancel the timers of a zoom, which would fail on a map that has been removed. */
  close() {
    this.leaflet.off('moveend');
    setTimeout(() => this.leaflet.remove(), ZOOM_TIMEOUT);
  }

  private get size() {
    const { x: width, y: height } = this.leaflet.getSize();
    return sizeInside({ width, height }, this.getProps().insets);
  }

  private get zoom() {
    return this.leaflet.getZoom() - LEAFLET_ZOOM_OFFSET;
  }

  /** The middle of the area inside the insets lies this far from the middle of the container. */
  private get centerOffset() {
    const { top, right, bottom, left } = this.getProps().insets;
    return point(left - right, top - bottom).divideBy(2);
  }

  private get camera(): Camera {
    const { leaflet, target, zoom } = this;
    const center = leaflet.project(leaflet.getCenter()).add(this.centerOffset);
    // Leaflet rounds to whole pixels, which a caller that compares coordinates would notice.
    if (target && leaflet.project(toLatLng(target.center)).distanceTo(center) < 2)
      return { center: target.center, zoom };
    return { center: toPoint(leaflet.unproject(center)), zoom };
  }

  private moveTo(camera: Camera, animated: boolean) {
    const { leaflet } = this;
    const animates = animated && !matchMedia('(prefers-reduced-motion: reduce)').matches;
    const keepsZoom = animates && Math.abs(camera.zoom - this.zoom) < ZOOM_TOLERANCE;
    const zoom = (keepsZoom ? this.zoom : camera.zoom) + LEAFLET_ZOOM_OFFSET;
    const center = leaflet.unproject(
      leaflet.project(toLatLng(camera.center), zoom).subtract(this.centerOffset),
      zoom,
    );
    const isNear = keepsZoom && leaflet.getBounds().pad(0.5).contains(center);

    this.target = camera;
    if (!animates) leaflet.setView(center, zoom, { animate: false });
    else if (isNear) leaflet.panTo(center, { animate: true, duration: PAN_SECONDS });
    else leaflet.flyTo(center, zoom, { duration: FLIGHT_SECONDS });
    // This comes last, because a move that was still running has just ended with an event.
    this.isFlying = animates;
  }
}
