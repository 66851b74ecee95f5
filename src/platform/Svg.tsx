import { useEffect, useState } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { parse, SvgAst, type JsxAST } from 'react-native-svg';

export interface MarkupProps {
  markup: string;
  size: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

const drawings = new Map<string, JsxAST | null>();

/** Draws an SVG text that the app made itself, in one colour. */
export function SvgMarkup({ markup, size, color, style }: MarkupProps) {
  return (
    <View style={[{ width: size, height: size }, style]}>
      <SvgAst ast={read(markup)} override={{ width: size, height: size, color }} />
    </View>
  );
}

/** Throws for a text that is no SVG. */
function read(markup: string) {
  let drawing = drawings.get(markup);
  if (drawing === undefined) {
    drawing = parse(markup);
    drawings.set(markup, drawing);
  }
  return drawing;
}

const fetched = new Map<string, Promise<string>>();

/** Draws an SVG from the web, and nothing while it can't be fetched. */
export function RemoteSvg({ address, size }: { address: string; size: number }) {
  const [markup, setMarkup] = useState<string>();
  useEffect(() => {
    let current = true;
    fetchMarkup(address).then(
      (text) => current && setMarkup(text),
      () => undefined,
    );
    return () => {
      current = false;
    };
  }, [address]);

  if (!markup) return <View style={{ width: size, height: size }} />;
  return <SvgMarkup markup={markup} size={size} />;
}

function fetchMarkup(address: string) {
  let request = fetched.get(address);
  if (!request) {
    request = fetch(address).then(async (reply) => {
      if (!reply.ok) throw new Error(`Icon: HTTP ${reply.status}`);
      const markup = await reply.text();
      // A network that wants a sign-in answers with a page, which can't be drawn.
      read(markup);
      return markup;
    });
    fetched.set(address, request);
    request.catch(() => fetched.delete(address));
  }
  return request;
}
