import { config, ZEZ_COLORS } from '@/kit/theme';

/** What all cards of an answer look like. */
export const cardFrame = {
  borderRadius: config.radius.medium,
  borderWidth: 1,
  borderColor: ZEZ_COLORS.border,
  backgroundColor: ZEZ_COLORS.card,
};
