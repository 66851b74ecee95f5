import { StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { config, square, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

interface Props {
  /** What the number stands for in this step. */
  text: string;
  phone: string;
  onEdit: () => void;
}

/** The number that a step is about, with a way back to change it. */
export function PhoneHeader({ text: about, phone, onEdit }: Props) {
  const text = useText();
  return (
    <Row justify="space-between" style={styles.header}>
      <View style={{ flex: 1 }}>
        <Text size={13} color={ZEZ_COLORS.muted}>
          {about}
        </Text>
        <Row>
          <Text latin size={16} weight="semiBold">
            {phone.replaceAll('+964', '0')}
          </Text>
        </Row>
      </View>
      <Touchable label={text('common.edit')} onPress={onEdit} style={styles.edit}>
        <Icon icon="solar:pen-linear" width={20} color={ZEZ_COLORS.purple} />
      </Touchable>
    </Row>
  );
}

const styles = StyleSheet.create({
  header: {
    paddingVertical: 10,
    paddingStart: 16,
    paddingEnd: 8,
    borderRadius: config.radius.medium,
    backgroundColor: ZEZ_COLORS.softPurple,
  },
  edit: square(44),
});
