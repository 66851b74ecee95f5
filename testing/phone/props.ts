/**
 * What the views that this phone knows are given, as it arrives on the native side: colours as
 * numbers, styles beside the rest. Where a view's name begins with RNS, RNC or RNSVG, another
 * package than React Native draws it.
 */
export interface Props extends ViewProps, TextProps, FieldProps, PictureProps, DrawingProps {
  /** By names that are put together, such as `borderTopLeftRadius`. */
  [name: string]: unknown;
}

export type Length = number | string;
export interface Position {
  x: number;
  y: number;
}
/** Left, top, right, bottom. */
export type Sides = [number, number, number, number];

/** BaseViewProps.h, and YogaStylableProps.h for what the layout asks for by its names. */
interface ViewProps {
  accessibilityLabel?: string;
  accessibilityRole?: string;
  role?: string;
  onLayout?: unknown;
  display?: string;
  direction?: string;
  position?: string;
  overflow?: string;
  zIndex?: number;
  opacity?: number;
  transform?: Record<string, Length>[];
  transformOrigin?: Length[];
  backgroundColor?: number;
  borderRadius?: Length;
  borderColor?: number;
  borderStyle?: string;
  boxShadow?: Shadow[];
  experimental_backgroundImage?: Gradient[];
  /** Of a scroll view. */
  contentOffset?: Position;
  /** Of a screen in a stack (RNSScreen): 0 behind others. */
  activityState?: number;
  stackPresentation?: string;
  /** The page in a web view. */
  newSource?: { html?: string };
}

/** BoxShadow.h */
export interface Shadow {
  offsetX: number;
  offsetY: number;
  blurRadius?: number;
  spreadDistance?: number;
  color?: number;
  inset?: boolean;
}

/** BackgroundImage.h */
export interface Gradient {
  type: string;
  direction?: { type: string; value: number };
  position?: { left?: Length; top?: Length };
  colorStops: { color: number; position?: Length | null }[];
}

/** TextAttributes.h, ParagraphAttributes.h */
export interface TextStyle {
  color?: number;
  backgroundColor?: number;
  opacity?: number;
  fontFamily?: string;
  fontSize?: number;
  fontWeight?: string | number;
  fontVariant?: string[];
  lineHeight?: number;
  letterSpacing?: number;
  textTransform?: string;
  textDecorationLine?: string;
  allowFontScaling?: boolean;
  maxFontSizeMultiplier?: number;
}
interface TextProps extends TextStyle {
  /** Of a piece of text, and of a field. */
  text?: string;
  textAlign?: string;
  numberOfLines?: number;
}

/** AndroidTextInputProps.h */
interface FieldProps {
  editable?: boolean;
  multiline?: boolean;
  maxLength?: number;
  placeholder?: string;
  placeholderTextColor?: number;
  secureTextEntry?: boolean;
}

type Source = { uri?: string } | { uri?: string }[];

/** ImageProps.h; those of expo-image and of expo-linear-gradient. */
interface PictureProps {
  source?: Source;
  src?: Source;
  resizeMode?: string;
  contentFit?: string;
  tintColor?: number;
  colors?: number[];
  locations?: number[] | null;
  startPoint?: [number, number];
  endPoint?: [number, number];
  borderRadii?: number[];
}

/** react-native-svg's src/fabric */
export interface DrawingProps {
  vbWidth?: number;
  vbHeight?: number;
  minX?: number;
  minY?: number;
  name?: string;
  /** The names of the properties that aren't those of the group around it. */
  propList?: string[];
  matrix?: number[];
  fillRule?: number;
  clipPath?: string;
  mask?: string;
  /** Places and colours in turn. */
  gradient?: number[];
  gradientUnits?: number;
  gradientTransform?: number[] | null;
}
