import { create } from 'zustand';

const useCount = create(() => 0);

/**
 * Whether something that was picked isn't there yet: a phone takes a while to copy it and to make it
 * smaller. What is saved in the meantime would lack it.
 */
export const useArePhotosComing = () => useCount() > 0;

export async function expectPhotos<Photos>(work: () => Promise<Photos>) {
  useCount.setState((count) => count + 1);
  try {
    return await work();
  } finally {
    useCount.setState((count) => count - 1);
  }
}
