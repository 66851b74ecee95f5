/** What a text or a field says, in pieces of one look (AttributedString.h). */
import type { Props, TextStyle } from '../props';
import { isField, typedIn, type Node } from '../tree';

export interface Run {
  text: string;
  style: TextStyle;
}

export const runsOf = (node: Node) => (isField(node) ? fieldRuns(node) : textRuns(node));

/** A text within a text also has a ground and an opacity; those of the outer one are its view's. */
function textRuns({ name, props, children }: Node, outer: TextStyle = {}): Run[] {
  const ground = name === 'RCTVirtualText' ? pick(props, ['backgroundColor', 'opacity']) : {};
  const style = { ...outer, ...pick(props, STYLE), ...ground };
  return children.flatMap((child) =>
    child.name === 'RCTVirtualText'
      ? textRuns(child, style)
      : { text: inCase(String(child.props.text ?? ''), style), style },
  );
}

/** What is typed in a field, or what it says while there is nothing. */
function fieldRuns(node: Node): Run[] {
  const { placeholder, placeholderTextColor, secureTextEntry } = node.props;
  const text = typedIn(node);
  const style = pick(node.props, STYLE);
  const faint = { ...style, color: placeholderTextColor ?? 0x61000000 };
  if (!text) return [{ text: placeholder ?? '', style: faint }];
  return [{ text: secureTextEntry ? '•'.repeat(text.length) : text, style }];
}

const STYLE = [
  ...(['color', 'fontFamily', 'fontSize', 'fontWeight', 'fontVariant'] as const),
  ...(['lineHeight', 'letterSpacing', 'textTransform', 'textDecorationLine'] as const),
  ...(['allowFontScaling', 'maxFontSizeMultiplier'] as const),
];

const pick = (props: Props, names: (keyof TextStyle)[]): TextStyle =>
  Object.fromEntries(names.flatMap((name) => (props[name] == null ? [] : [[name, props[name]]])));

function inCase(text: string, { textTransform }: TextStyle) {
  if (textTransform === 'uppercase') return text.toUpperCase();
  if (textTransform !== 'capitalize') return text;
  return text.replace(/(^|\s)\S/g, (first) => first.toUpperCase());
}
