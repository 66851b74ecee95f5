import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Icon } from './Icon';
import { Text } from './Text';
import { config, ZEZ_COLORS } from './theme';
import { Touchable } from './Touchable';

interface Props {
  suggestions?: readonly string[];
  onSelect?: (suggestion: string) => void;
  style?: StyleProp<ViewStyle>;
}

/** What a text in a search box may become, in rows below it. */
export function SearchSuggestions({ suggestions = [], onSelect, style }: Props) {
  if (!suggestions.length) return null;
  return (
    <View style={[styles.list, style]}>
      {suggestions.map((suggestion, i) => (
        <Touchable
          // A row takes the next text as it is. New ones would be made at each key press.
          key={i}
          onPress={() => onSelect?.(suggestion)}
          style={[styles.row, i > 0 && styles.next]}
        >
          <Icon icon="solar:magnifer-linear" width={16} color={ZEZ_COLORS.muted} />
          <Text anyLanguage size={14} numberOfLines={1} style={styles.text}>
            {suggestion}
          </Text>
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { ...config.framed, borderRadius: config.radius.medium, overflow: 'hidden' },
  row: { minHeight: 44, ...config.row, gap: 10, paddingHorizontal: 14 },
  next: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: ZEZ_COLORS.border },
  text: { flex: 1 },
});
