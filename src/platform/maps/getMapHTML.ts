import type { MapPage } from './mapContent';
import { leafletScript, leafletStyle, pageScript } from './packagedPage';

/**
 * Writes a map page. It fetches nothing but tiles and pictures of pins. Values reach its script as
 * data that can't end their element, and no text becomes markup.
 */
export const getMapHTML = (page: MapPage) => `<!doctype html>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no">
<meta http-equiv="Content-Security-Policy" content="default-src 'none'; img-src * data:; style-src 'unsafe-inline'; script-src 'unsafe-inline'">
<style>${leafletStyle}${STYLE}</style>
<div id="map"></div>
<script type="application/json" id="content">${JSON.stringify(page).replace(/</g, '\\u003c')}</script>
<script>${leafletScript}</script>
<script type="module">${pageScript}</script>`;

const STYLE = `
html, body, #map { height: 100%; margin: 0; }
#map { background: #ECE7F6; font: 12px/1.4 system-ui, sans-serif; }
.pin > div, .pin svg, .pin img { display: block; width: 100%; height: 100%; }
.pin { filter: drop-shadow(0 2px 3px rgb(53 35 100 / 0.35)); }
.leaflet-touch .leaflet-bar, .leaflet-bar { border: 0; box-shadow: 0 2px 8px rgb(53 35 100 / 0.2); border-radius: 12px; overflow: hidden; }
.leaflet-touch .leaflet-bar a, .leaflet-bar a { width: 40px; height: 40px; line-height: 40px; color: #6252A3; }`;
