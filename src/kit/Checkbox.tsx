import { StyleSheet, View } from 'react-native';

import { Icon } from './Icon';
import { Text } from './Text';
import { square, ZEZ_COLORS } from './theme';
import { Touchable } from './Touchable';

interface Props {
  text: string;
  checked: boolean;
  onPress: () => void;
}

/** One of several things that can be ticked, with its box in front. */
export function Checkbox({ text, checked, onPress }: Props) {
  return (
    <Touchable role="checkbox" aria-checked={checked} onPress={onPress} style={styles.row}>
      <View style={[styles.box, checked && styles.checked]}>
        {checked ? (
          <Icon icon="material-symbols:check-small-rounded" width={20} color={ZEZ_COLORS.card} />
        ) : null}
      </View>
      <Text anyLanguage size={14} weight={checked ? 'semiBold' : 'regular'} style={{ flex: 1 }}>
        {text}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 12 },
  box: {
    ...square(22),
    borderRadius: 7,
    borderWidth: 1.5,
    borderColor: '#8A8399',
    backgroundColor: ZEZ_COLORS.card,
  },
  checked: { borderColor: ZEZ_COLORS.purple, backgroundColor: ZEZ_COLORS.purple },
});
