import { config, ZEZ_COLORS } from '@/kit/theme';
import { drawnInSight } from '@/platform/drawnInSight';

/** What all cards of an answer look like. */
export const cardFrame = {
  borderRadius: config.radius.medium,
  borderWidth: 1,
  borderColor: ZEZ_COLORS.border,
  backgroundColor: ZEZ_COLORS.card,
  // An answer can have many, and all at once would take more than a frame.
  ...drawnInSight(146),
};
