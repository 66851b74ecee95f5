/** How a map page looks. Its markers are measured in page/markerLayer.ts. */
export const pageStyle = `
html, body, #map { height: 100%; margin: 0; }
#map { background: #ECE7F6; font: 12px/1.4 system-ui, sans-serif; }

.leaflet-top { top: var(--covered-top, 0); }
.leaflet-bottom { bottom: var(--covered-bottom, 0); }
.leaflet-touch .leaflet-bar, .leaflet-bar { border: 0; box-shadow: 0 2px 8px rgb(53 35 100 / 0.2); border-radius: 12px; overflow: hidden; }
.leaflet-touch .leaflet-bar a, .leaflet-bar a { width: 44px; height: 44px; line-height: 44px; font-size: 22px; color: #6252A3; }

.pin > div, .pin svg, .pin img { display: block; width: 100%; height: 100%; }
.pin { filter: drop-shadow(0 2px 3px rgb(53 35 100 / 0.35)); }

.marker:not(.pin) { display: grid; place-items: center; box-sizing: border-box; box-shadow: 0 2px 8px rgb(53 35 100 / 0.25); }
.marker:focus-visible { outline: 3px solid #352364; outline-offset: 2px; }
.initials { border-radius: 14px; border: 2px solid rgb(255 255 255 / 0.85); background: linear-gradient(135deg, #0ea5e9, #14b8a6); color: #fff; font-weight: 700; }
.emoji { border-radius: 12px; border: 2px solid #E5E7EB; background: #fff; font-size: 20px; }
.shop, .home, .driver { border-radius: 16px; border: 3px solid #fff; background: #FED304; font-size: 23px; }
.shop { border-color: #FED304; background: #fff; }
.home { background: #6252A3; }
/* The sign's own size. */
.marker:not(.pin) > div > img { display: block; width: 1.2em; height: 1.2em; }
/* Small tiles take a tap beside them, too. */
.clickable-marker::after { content: ''; position: absolute; inset: -5px; }

.dot { border-radius: 50%; border: 3px solid #fff; background: radial-gradient(#fff 4px, #6252A3 4.5px); }
.marker.dot { box-shadow: 0 0 0 2px #6252A3; }
.beacon { border-radius: 50%; background: rgb(37 99 235 / 0.15); }
.marker.beacon { box-shadow: none; }
.beacon > div { width: 16px; height: 16px; border-radius: 50%; border: 3px solid #fff; background: #2563eb; box-shadow: 0 0 12px #2563eb; }

.cluster { border-radius: 50%; background: rgb(98 82 163 / 0.2); color: #fff; font-size: 13px; font-weight: 700; }
.marker.cluster { box-shadow: none; }
.cluster > div { display: grid; place-items: center; width: 34px; height: 34px; border-radius: 50%; background: rgb(98 82 163 / 0.7); }
.emoji > div, .cluster > div { animation: appear 0.3s; }
@keyframes appear { from { transform: scale(0.4); opacity: 0; } }
@media (prefers-reduced-motion) { * { animation: none !important; } }

.caption:not(.pin-caption) { max-width: 120px; padding: 2px 8px; overflow: hidden; text-overflow: ellipsis; border: 0; border-radius: 99px; color: #352364; font-size: 10px; font-weight: 800; }
.caption:not(.pin-caption)::before { display: none; }
.caption.beacon-caption { background: #2563eb; color: #fff; }
`;
