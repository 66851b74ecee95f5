import { StyleSheet } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

interface Props {
  flag: string;
  /** Such as "+964". */
  dialCode: string;
  /** Whether the list of countries is. */
  open: boolean;
  onPress: () => void;
}

/** Stands in a phone field, before the number, and opens the list of countries. */
export function DialCodeButton({ flag, dialCode, open, onPress }: Props) {
  const text = useText();
  return (
    <Touchable
      label={`${text('addresses.countryCode')} ${dialCode}`}
      aria-expanded={open}
      onPress={onPress}
      style={styles.button}
    >
      <Text latin size={18}>
        {flag}
      </Text>
      <Text latin>{dialCode}</Text>
      <Text size={12} color={ZEZ_COLORS.muted}>
        ▾
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: 46,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingEnd: 8,
    borderEndWidth: 1,
    borderColor: config.colors.fieldBorder,
  },
});
