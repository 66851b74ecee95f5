import { StyleSheet } from 'react-native';

import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { Spinner } from '@/kit/Spinner';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

interface Props {
  text: string;
  onPress: () => void;
  /** On its way to the server; the button doesn't react meanwhile. */
  busy: boolean;
  disabled?: boolean;
  color?: string;
  /** For the step that is seldom taken: it must not be hit in place of the usual one. */
  seldom?: boolean;
}

/** The next step of a delivery, large enough for a thumb in traffic. */
export function StepButton({
  text,
  onPress,
  busy,
  disabled,
  color = ZEZ_COLORS.purple,
  seldom,
}: Props) {
  const words = disabled ? ZEZ_COLORS.muted : seldom ? color : ZEZ_COLORS.card;
  return (
    <Touchable
      final
      onPress={onPress}
      disabled={disabled}
      busy={busy}
      style={[
        styles.button,
        { borderColor: color, backgroundColor: seldom ? ZEZ_COLORS.card : color },
        seldom && styles.seldom,
        disabled && styles.disabled,
      ]}
    >
      <Row justify="center">
        {busy ? (
          <Spinner color={words} />
        ) : (
          <Icon
            icon={seldom ? 'solar:close-circle-linear' : 'solar:check-circle-linear'}
            width={24}
            color={words}
          />
        )}
        <Text size={seldom ? 15 : 18} weight="bold" color={words} align="center">
          {text}
        </Text>
      </Row>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: 64,
    justifyContent: 'center',
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: config.radius.medium,
  },
  seldom: { minHeight: 52 },
  disabled: { borderColor: config.colors.disabled, backgroundColor: config.colors.disabled },
});
