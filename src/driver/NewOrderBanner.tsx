/*
 * Shows a strip with a bell and the number of offers. It can't be pressed and doesn't check the
 * count: the dashboard leaves it out at 0, as it would otherwise announce new orders with a 0 in
 * front.
 */
import { StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';

/** Tells of offers, whatever the driver is looking at. */
export function NewOrderBanner({ count }: { count: number }) {
  const text = useText();
  return (
    <Row gap={12} style={styles.banner}>
      <Icon icon="solar:bell-bing-linear" width={24} color={ZEZ_COLORS.purple} />
      <View style={{ flex: 1 }}>
        <Text preset="label">{text('delivery.newDeliveryOrderAvailable')}</Text>
        <Text preset="caption">{`${count} ${text('delivery.availableDeliveries')}`}</Text>
      </View>
    </Row>
  );
}

const styles = StyleSheet.create({
  banner: {
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: config.radius.medium,
    backgroundColor: ZEZ_COLORS.softPurple,
  },
});
