import { useEffect, useState } from 'react';

import { packagedIcons } from './packagedIcons';

type Icons = typeof packagedIcons;

let further: Icons | undefined;

/**
 * The drawing of an icon that is packaged with the app, null for one that isn't, and undefined for
 * the moment that it takes to load the icons of the screens that nobody has opened yet.
 */
export function usePackagedIcon(name: string): string | null | undefined {
  const drawing = packagedIcons[name];
  const others = useFurtherIcons(!drawing);
  return drawing ?? (others && (others[name] ?? null));
}

/** The drawings in place of the names of icons; nothing for the moment that it takes to load them. */
export function usePackagedIcons(names: Record<string, string>): Icons | undefined {
  const others = useFurtherIcons(true);
  if (!others) return undefined;
  return Object.fromEntries(
    Object.entries(names).map(([key, name]) => [key, packagedIcons[name] ?? others[name]]),
  );
}

/**
 * Those of the screens behind the first ones; none where they can't be loaded. They are state: the
 * React compiler keeps whatever was found before they came.
 */
function useFurtherIcons(wanted: boolean): Icons | undefined {
  const [icons, setIcons] = useState(further);
  useEffect(() => {
    if (!wanted) return;
    let current = true;
    void loadFurtherIcons().then((loaded) => current && setIcons(loaded));
    return () => {
      current = false;
    };
  }, [wanted]);
  return icons;
}

const loadFurtherIcons = (): Promise<Icons> =>
  import('./furtherIcons')
    .then((module) => (further = module.furtherIcons))
    .catch((error: Error) => {
      console.warn('Error loading icons:', error.message);
      return {};
    });
