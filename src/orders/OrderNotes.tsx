import { StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { config } from '@/kit/theme';

/**
 * What the customer wrote for those who prepare and bring the order. It can be about an allergy, so
 * it stands out, right above what was ordered.
 */
export function OrderNotes({ notes }: { notes: string }) {
  const text = useText();
  if (!notes) return null;
  return (
    <Row gap={12} align="flex-start" style={styles.box}>
      <Icon icon="solar:notes-linear" width={20} color={config.colors.warning} />
      <View style={styles.words}>
        <Text preset="caption">{text('menuOrders.notes')}</Text>
        <Text anyLanguage weight="semiBold">
          {notes}
        </Text>
      </View>
    </Row>
  );
}

const styles = StyleSheet.create({
  box: {
    padding: 12,
    borderRadius: config.radius.small,
    backgroundColor: config.colors.warningSoft,
  },
  words: { flex: 1, alignItems: 'flex-start' },
});
