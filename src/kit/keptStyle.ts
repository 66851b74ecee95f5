import { StyleSheet, type TextStyle } from 'react-native';

const kept = new Map<string, TextStyle>();

/**
 * The same style for the same values, where these depend on properties. A browser gets it as a class,
 * which costs each element that has it a fraction of what values of its own do.
 */
export function keptStyle<Style extends TextStyle>(values: Style): Style {
  const key = JSON.stringify(values);
  let style = kept.get(key);
  if (!style) {
    style = StyleSheet.create({ values }).values;
    kept.set(key, style);
  }
  return style as Style;
}
