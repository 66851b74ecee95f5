import { useEffect, useState } from 'react';

import { packagedIcons } from './packagedIcons';

type Icons = typeof packagedIcons;

let further: Icons | undefined;

const findDrawing = (name: string) => packagedIcons[name] ?? further?.[name];

/**
 * The drawing of an icon that is packaged with the app, null for one that isn't, and undefined for
 * the moment that it takes to load the icons of the screens that nobody has opened yet.
 */
export function usePackagedIcon(name: string): string | null | undefined {
  const drawing = findDrawing(name);
  const waiting = !drawing && !further;
  useFurtherIcons(waiting);
  return drawing ?? (waiting ? undefined : null);
}

/** The drawings in place of the names of icons; nothing for the moment that it takes to load them. */
export function usePackagedIcons(names: Record<string, string>): Icons | undefined {
  const isSettled = useFurtherIcons(!further);
  if (!isSettled) return undefined;
  return Object.fromEntries(Object.entries(names).map(([key, name]) => [key, findDrawing(name)]));
}

/** Whether they are loaded, or can't be. */
function useFurtherIcons(wanted: boolean) {
  const [isSettled, setSettled] = useState(!!further);
  useEffect(() => {
    if (!wanted) return;
    let current = true;
    import('./furtherIcons')
      .then((module) => (further = module.furtherIcons))
      .catch((error: Error) => console.warn('Error loading icons:', error.message))
      .finally(() => current && setSettled(true));
    return () => {
      current = false;
    };
  }, [wanted]);
  return isSettled;
}
