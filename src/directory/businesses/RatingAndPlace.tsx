import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';

interface Props {
  rating: string;
  /** "" where nobody knows. */
  place: string;
}

/** The line on the card of a business that says how good it is, and where. */
export const RatingAndPlace = ({ rating, place }: Props) => (
  <Row gap={4}>
    <Icon icon="solar:star-bold" width={14} color={config.colors.amber} />
    <Text latin size={12} weight="semiBold">
      {rating}
    </Text>
    {place ? (
      <Row gap={3} style={{ flex: 1, paddingStart: 4 }}>
        <Icon icon="solar:map-point-bold" width={13} color={ZEZ_COLORS.purple} />
        <Text preset="caption" size={11} numberOfLines={1} style={{ flexShrink: 1 }}>
          {place}
        </Text>
      </Row>
    ) : null}
  </Row>
);
