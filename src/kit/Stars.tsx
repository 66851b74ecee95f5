import { Icon } from './Icon';
import { Row } from './Row';
import { config } from './theme';

interface Props {
  /** 0 to 5; a half counts as a whole one. */
  rating: number;
  size?: number;
}

/** A rating in stars. Screen readers are told it in words or figures beside them. */
export const Stars = ({ rating, size = 16 }: Props) => (
  <Row gap={2} aria-hidden>
    {[1, 2, 3, 4, 5].map((star) => (
      <Icon
        key={star}
        icon={star <= Math.round(rating) ? 'solar:star-bold' : 'solar:star-linear'}
        width={size}
        color={star <= Math.round(rating) ? config.colors.star : config.colors.slate}
      />
    ))}
  </Row>
);
