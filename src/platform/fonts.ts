import { loadAsync } from 'expo-font';

/** Registers packaged font files under their family names. Rejects when one can't be loaded. */
export const registerFonts = (files: Record<string, number>) => loadAsync(files);
