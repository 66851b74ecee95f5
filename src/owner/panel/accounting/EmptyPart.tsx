import { Card } from '@/kit/Card';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { ZEZ_COLORS } from '@/kit/theme';

/** Stands in the place of a list of the account that has nothing in it yet. */
export const EmptyPart = ({ text }: { text: string }) => (
  <Card style={{ alignItems: 'center', gap: 8 }}>
    <Icon icon="solar:document-text-linear" width={28} color={ZEZ_COLORS.muted} />
    <Text preset="caption" align="center">
      {text}
    </Text>
  </Card>
);
