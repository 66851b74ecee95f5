import { StyleSheet } from 'react-native';

import { Icon } from './Icon';
import { ZEZ_COLORS } from './theme';
import { Touchable } from './Touchable';

interface Props {
  /** What screen readers say. */
  label: string;
  onPress: () => void;
}

export function CloseButton({ label, onPress }: Props) {
  return (
    <Touchable label={label} onPress={onPress} style={styles.button}>
      <Icon icon="solar:close-circle-linear" width={24} color={ZEZ_COLORS.muted} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
