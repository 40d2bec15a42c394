/**
 * Leaflet needs these rules for the few parts of it that we use. Metro would link the package's own style sheet from
 * the page, where it would hold up every launch.
 */
export const leafletStyles = `
.leaflet-container { overflow: hidden; touch-action: none; user-select: none; -webkit-user-select: none; -webkit-tap-highlight-color: transparent }
.leaflet-grab { cursor: grab }
.leaflet-dragging .leaflet-grab { cursor: grabbing }
.leaflet-pane, .leaflet-pane > svg, .leaflet-layer, .leaflet-tile-container, .leaflet-tile, .leaflet-marker-icon { position: absolute; top: 0; left: 0 }
.leaflet-tile-pane { z-index: 1; pointer-events: none }
.leaflet-overlay-pane { z-index: 2; pointer-events: none }
.leaflet-marker-pane { z-index: 3 }
.leaflet-tile:not(.leaflet-tile-loaded) { visibility: hidden }
.leaflet-zoom-animated { transform-origin: 0 0 }
.leaflet-zoom-anim .leaflet-zoom-animated { transition: transform 250ms ease-out }
`;
