import type { MapPage } from './mapContent';
import { leafletStyle, pageScript } from './packagedPage';
import { pageStyle } from './pageStyle';

/**
 * Writes a map page. It fetches nothing but tiles and pictures of pins. Values reach its script as
 * data that can't end their element, and no text becomes markup.
 */
export const getMapHTML = (page: MapPage) => `<!doctype html>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no">
<meta http-equiv="Content-Security-Policy" content="default-src 'none'; img-src * data:; style-src 'unsafe-inline'; script-src 'unsafe-inline'">
<style>${leafletStyle}${pageStyle}</style>
<div id="map"></div>
<script type="application/json" id="content">${JSON.stringify(page).replace(/</g, '\\u003c')}</script>
<script>${pageScript}</script>`;
