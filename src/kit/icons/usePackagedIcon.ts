import { useEffect, useState } from 'react';

import { packagedIcons } from './packagedIcons';

type Icons = typeof packagedIcons;

let further: Icons | undefined;

/**
 * The drawing of an icon that is packaged with the app, null for one that isn't, and undefined for
 * the moment that it takes to load the icons of the screens that nobody has opened yet.
 */
export function usePackagedIcon(name: string): string | null | undefined {
  const [, setLoaded] = useState(!!further);
  const drawing = packagedIcons[name] ?? further?.[name];
  const waiting = !drawing && !further;
  useEffect(() => {
    if (!waiting) return;
    let current = true;
    import('./furtherIcons')
      .then((module) => (further = module.furtherIcons))
      .catch((error: Error) => console.warn('Error loading icons:', error.message))
      .finally(() => current && setLoaded(true));
    return () => {
      current = false;
    };
  }, [waiting]);
  return drawing ?? (waiting ? undefined : null);
}
