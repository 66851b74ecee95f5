import { Text } from '@/kit/Text';
import { ZEZ_COLORS } from '@/kit/theme';

import type { OrderRestriction } from './orderRestrictions';
import { Remark } from './Remark';

/** What stands in the way of an order. */
export function BlockNote({ type, body, infoRows }: OrderRestriction) {
  const isClosed = type === 'closed';
  return (
    <Remark text={body} isSerious={isClosed}>
      {/* What is missing to the minimum stands in the sentence. */}
      {(isClosed ? infoRows : []).map(({ label, value }) => (
        <Text key={label} size={13} weight="semiBold" color={ZEZ_COLORS.danger}>
          {label}: {value}
        </Text>
      ))}
    </Remark>
  );
}
