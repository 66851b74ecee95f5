import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';

/** A fact about an order; nothing when nobody knows it. */
export const InfoRow = ({ label, value }: { label: string; value?: string }) =>
  value ? (
    <Row gap={12} justify="space-between" align="flex-start">
      <Text preset="caption">{label}</Text>
      <Text anyLanguage size={13} weight="semiBold" style={{ flexShrink: 1 }}>
        {value}
      </Text>
    </Row>
  ) : null;
