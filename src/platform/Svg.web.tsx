interface Drawing {
  size: number;
  color?: string;
}

/**
 * Draws an SVG text that the app made itself, in one colour. The press is on what is below it: a
 * browser drops the click when the drawing under the finger changes.
 */
export function SvgMarkup({ markup, size, color }: Drawing & { markup: string }) {
  return (
    <span
      aria-hidden
      style={{ display: 'flex', width: size, height: size, color, pointerEvents: 'none' }}
      dangerouslySetInnerHTML={{ __html: markup }}
    />
  );
}

/** Draws an SVG from the web, as a picture, so that nothing in it can run. */
export function RemoteSvg({ address, size }: Drawing & { address: string }) {
  return <img src={address} alt="" width={size} height={size} />;
}
