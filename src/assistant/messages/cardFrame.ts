import { config } from '@/kit/theme';

/** What all cards of an answer look like. */
export const cardFrame = {
  borderRadius: config.radius.medium,
  ...config.framed,
};
