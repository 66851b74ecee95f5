import { StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { IconButton } from '@/kit/IconButton';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';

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
      <IconButton icon="solar:pen-linear" label={text('common.edit')} size={20} onPress={onEdit} />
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
});
