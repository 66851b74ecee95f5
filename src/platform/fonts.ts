import { loadAsync } from 'expo-font';
import { useEffect, useState } from 'react';

/**
 * Registers packaged font files under their family names; true once that is done. The app is still
 * readable in the system's fonts, so a failure counts as done.
 */
export function useFontFiles(files: Record<string, number>) {
  const [registered, setRegistered] = useState(false);
  useEffect(() => {
    loadAsync(files)
      .catch((error: Error) => console.warn('Error loading fonts:', error.message))
      .finally(() => setRegistered(true));
  }, [files]);
  return registered;
}
