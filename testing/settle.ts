import { act } from '@testing-library/react-native';

/** More than any answer needs until it is drawn. */
const ROUNDS = 25;

/**
 * Lets all happen that follows without a wait of its own. It counts rounds and not milliseconds, so
 * that a busy machine gets as far.
 */
export const settle = () =>
  act(async () => {
    for (let i = 0; i < ROUNDS; i++) await new Promise((resolve) => setTimeout(resolve));
  });
