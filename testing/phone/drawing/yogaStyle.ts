/** Tells Yoga what a view's properties say of its layout (YogaStylableProps.cpp). */
import Yoga, { type Node as YogaNode } from 'yoga-layout';

import type { Props } from '../props';

/** Properties whose values are words, with the names that Yoga has for them. */
const WORDS: Record<string, string> = {
  alignContent: 'ALIGN',
  alignItems: 'ALIGN',
  alignSelf: 'ALIGN',
  boxSizing: 'BOX_SIZING',
  direction: 'DIRECTION',
  display: 'DISPLAY',
  flexDirection: 'FLEX_DIRECTION',
  flexWrap: 'WRAP',
  justifyContent: 'JUSTIFY',
  overflow: 'OVERFLOW',
  position: 'POSITION_TYPE',
};
const LENGTHS = [
  ...['flex', 'flexGrow', 'flexShrink', 'flexBasis', 'aspectRatio'],
  ...['width', 'height', 'minWidth', 'minHeight', 'maxWidth', 'maxHeight'],
];
const EDGES = {
  '': Yoga.EDGE_ALL,
  Left: Yoga.EDGE_LEFT,
  Top: Yoga.EDGE_TOP,
  Right: Yoga.EDGE_RIGHT,
  Bottom: Yoga.EDGE_BOTTOM,
  Start: Yoga.EDGE_START,
  End: Yoga.EDGE_END,
  Horizontal: Yoga.EDGE_HORIZONTAL,
  Vertical: Yoga.EDGE_VERTICAL,
  Inline: Yoga.EDGE_HORIZONTAL,
  InlineStart: Yoga.EDGE_START,
  InlineEnd: Yoga.EDGE_END,
  Block: Yoga.EDGE_VERTICAL,
  BlockStart: Yoga.EDGE_TOP,
  BlockEnd: Yoga.EDGE_BOTTOM,
};

type Length = number | `${number}%` | undefined;
const SETTERS: Record<string, (node: YogaNode, value: never) => void> = {
  gap: (node, value: Length) => node.setGap(Yoga.GUTTER_ALL, value),
  rowGap: (node, value: Length) => node.setGap(Yoga.GUTTER_ROW, value),
  columnGap: (node, value: Length) => node.setGap(Yoga.GUTTER_COLUMN, value),
};
for (const [name, kind] of Object.entries(WORDS)) {
  const method = name === 'position' ? 'setPositionType' : setterOf(name);
  SETTERS[name] = (node, value: string) => {
    const word = value === 'nowrap' ? 'NO_WRAP' : value.replace('-', '_').toUpperCase();
    call(node, method, Reflect.get(Yoga, `${kind}_${word}`));
  };
}
for (const name of LENGTHS) SETTERS[name] = (node, value) => call(node, setterOf(name), value);
for (const [name, edge] of Object.entries(EDGES)) {
  SETTERS[`margin${name}`] = (node, value: Length) => node.setMargin(edge, value);
  SETTERS[`padding${name}`] = (node, value: Length) => node.setPadding(edge, value);
  SETTERS[`border${name}Width`] = (node, value: number) => node.setBorder(edge, value);
  // "left" and "start", but "insetInline".
  const inset = /^(Left|Top|Right|Bottom|Start|End)$/.test(name)
    ? name.toLowerCase()
    : `inset${name}`;
  SETTERS[inset] = (node, value: Length) => node.setPosition(edge, value);
}

export function styleNode(node: YogaNode, props: Props) {
  for (const key in props) if (props[key] != null) SETTERS[key]?.(node, props[key] as never);
  if (props.transform?.length) node.setAlwaysFormsContainingBlock(true);
}

function setterOf(name: string) {
  return `set${name[0]!.toUpperCase()}${name.slice(1)}`;
}

function call(node: YogaNode, method: string, value: unknown) {
  (Reflect.get(node, method) as (value: unknown) => void).call(node, value);
}
