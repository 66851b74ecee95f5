import { createContext, useContext, useEffect, useState, type ReactNode } from 'react';
import { create } from 'zustand';

import { getData } from '@/core/api/http';
import { isRecord } from '@/core/api/values';
import type { ServerRecord } from '@/core/records/serverRecord';

/** What the server configures. No screen reads a setting yet, so no field has a type. */
export type SiteSettings = ServerRecord;

interface SiteSettingsStore {
  siteSettings: SiteSettings;
  loading: boolean;
  setSiteSettings: (siteSettings: SiteSettings) => void;
  setLoading: (loading: boolean) => void;
}

/** The server's settings for code that runs outside of components. */
export const useSiteSettingsStore = create<SiteSettingsStore>((set) => ({
  siteSettings: {},
  loading: false,
  setSiteSettings: (siteSettings) => set({ siteSettings }),
  setLoading: (loading) => set({ loading }),
}));

interface SettingsValue {
  settings: SiteSettings;
  loading: boolean;
  loadSettings: () => Promise<void>;
}

const SettingsContext = createContext<SettingsValue | null>(null);

/** Fetches the server's settings once, without making anybody wait for them. */
export function SettingsProvider({ children }: { children: ReactNode }) {
  const settings = useSiteSettingsStore((store) => store.siteSettings);
  const [loading, setLoading] = useState(true);

  useEffect(() => {
    loadSettings().finally(() => setLoading(false));
  }, []);

  return <SettingsContext value={{ settings, loading, loadSettings }}>{children}</SettingsContext>;
}

/** Never fails: without an answer, the settings stay as they were. */
async function loadSettings() {
  try {
    const { data: reply } = await getData('/settings', undefined, { auth: false });
    const data = isRecord(reply) ? reply.data : undefined;
    useSiteSettingsStore.getState().setSiteSettings(isRecord(data) ? data : {});
  } catch (error) {
    console.warn('Error loading settings:', (error as Error).message);
  }
}

// No screen calls what follows yet.

export function useSettings() {
  const value = useContext(SettingsContext);
  if (!value) throw new Error('useSettings must be used within SettingsProvider');
  return value;
}
