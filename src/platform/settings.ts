import { defaultHost } from './defaultHost';

/**
 * The build's settings. Each can be set through the EXPO_PUBLIC_ variable named beside it; the
 * defaults serve the local backend. The variables are replaced by their values when the app is
 * bundled, so each must be written out in full.
 */
const apiHost = withoutTrailingSlash(process.env.EXPO_PUBLIC_API_HOST || defaultHost());

export const settings = {
  /** The backend's origin: the API lies below /api, media files below the origin itself. */
  apiHost,
  /** The public web site, whose /app page offers the download. */
  webSite: withoutTrailingSlash(process.env.EXPO_PUBLIC_WEB_SITE || apiHost),
  /** Serves {set:name}.svg?color=… for the icons that the app doesn't package. */
  iconService: withoutTrailingSlash(process.env.EXPO_PUBLIC_ICON_SERVICE || `${apiHost}/icons`),
  /**
   * Map tiles, with {z}, {x} and {y} in the address, and {r} where a service has sharper ones for
   * dense screens. Several addresses are parted by blanks.
   */
  tileAddresses: (process.env.EXPO_PUBLIC_TILE_HOSTS || `${apiHost}/tiles/{z}/{x}/{y}.png`).split(
    ' ',
  ),
  geocoder: withoutTrailingSlash(process.env.EXPO_PUBLIC_GEOCODER || `${apiHost}/geocoder`),
  /** Shows a place on a map, in a browser or in the map service's own app. */
  mapSearch: process.env.EXPO_PUBLIC_MAP_SEARCH || 'https://www.google.com/maps/search/',
  /** Where links of the driving app begin; they lead to the web where it isn't installed. */
  waze: withoutTrailingSlash(process.env.EXPO_PUBLIC_WAZE || 'https://waze.com'),
  /** International form, digits only. */
  supportWhatsApp: process.env.EXPO_PUBLIC_SUPPORT_WHATSAPP || '9647500000000',
  /** WhatsApp's click-to-chat address, which also works where the app isn't installed. */
  whatsAppWeb: withoutTrailingSlash(process.env.EXPO_PUBLIC_WHATSAPP_WEB || 'https://wa.me'),
  /** The business behind Palvo, the market. */
  marketBusinessId: Number(process.env.EXPO_PUBLIC_MARKET_BUSINESS_ID) || 182,
  /** Without it, the device gets no push token. */
  pushProjectId: process.env.EXPO_PUBLIC_PUSH_PROJECT_ID || '',
};

function withoutTrailingSlash(address: string) {
  return address.replace(/\/+$/, '');
}
