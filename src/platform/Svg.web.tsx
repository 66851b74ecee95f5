interface MarkupProps {
  markup: string;
  size: number;
  color?: string;
}

/**
 * Draws an SVG text that the app made itself, in one colour. As a picture: the elements of an SVG in
 * the page cost several times as much, at each frame in which a list with icons moves. The press is
 * on what is below it: a browser drops the click when the drawing under the finger changes.
 */
export const SvgMarkup = ({ markup, size, color = '#000' }: MarkupProps) => (
  <img
    src={addressOf(markup, color)}
    alt=""
    width={size}
    height={size}
    decoding="sync"
    style={{ pointerEvents: 'none' }}
  />
);

const addresses = new Map<string, string>();

function addressOf(markup: string, color: string) {
  const key = color + markup;
  let address = addresses.get(key);
  if (!address) {
    const svg = markup.replaceAll('currentColor', color);
    address = `data:image/svg+xml,${encodeURIComponent(svg)}`;
    addresses.set(key, address);
  }
  return address;
}

/** Draws an SVG from the web, as a picture, so that nothing in it can run. */
export function RemoteSvg({ address, size }: { address: string; size: number }) {
  return <img src={address} alt="" width={size} height={size} />;
}
