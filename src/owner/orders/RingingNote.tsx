import { useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { ZEZ_COLORS } from '@/kit/theme';

/** Tells an owner what it takes to hear of new orders. */
export function RingingNote() {
  const text = useText();
  return (
    <Row gap={8} style={{ marginTop: 8 }}>
      <Icon icon="solar:smartphone-linear" width={18} color={ZEZ_COLORS.muted} />
      <Text preset="caption" style={{ flex: 1 }}>
        {text('menuOrders.screenStaysOn')}
      </Text>
    </Row>
  );
}
