/*
 * Turns a name like `set:icon` and an optional colour into SVG text. Sets are kept as promises per
 * service, and any name, set or icon that cannot be resolved gives undefined, not an error.
 */
import { readFile } from 'node:fs/promises';

interface IconSet {
  icons: Record<string, Icon>;
  aliases?: Record<string, { parent: string }>;
  width?: number;
  height?: number;
}

interface Icon {
  body: string;
  left?: number;
  top?: number;
  width?: number;
  height?: number;
}

/**
 * The set name becomes part of a module path, so dots and slashes must not match.
 */
const ICON_NAME = /^([a-z0-9-]+):([a-z0-9-]+)$/;
/**
 * The colour goes into the markup unescaped, so quotes and angle brackets must not match.
 */
const COLOUR = /^(#[0-9a-f]{3,8}|[a-z]+|rgba?\([\d., %]+\))$/i;

/** Draws icons of the installed sets, as the icon service does. A set is read when it is first used. */
export function createIconService() {
  const sets = new Map<string, Promise<IconSet | undefined>>();

  return async (name: string, colour: string | null): Promise<string | undefined> => {
    const [, setName, iconName] = ICON_NAME.exec(name) ?? [];
    if (!setName || !iconName || (colour && !COLOUR.test(colour))) return undefined;

    const reading = sets.get(setName) ?? readIconSet(setName);
    // Storing the promise before awaiting it lets simultaneous requests share one read. A failed
    // read is kept too.
    sets.set(setName, reading);
    const set = await reading;
    const icon = set && findIcon(set, iconName);
    return icon && drawIcon(set, icon, colour ?? 'currentColor');
  };
}

async function readIconSet(name: string): Promise<IconSet | undefined> {
  try {
    const file = require.resolve(`@iconify-json/${name}/icons.json`);
    return JSON.parse(await readFile(file, 'utf8')) as IconSet;
  } catch {
    return undefined;
  }
}

function findIcon(set: IconSet, name: string): Icon | undefined {
  // An own-property check keeps names like `constructor` from matching inherited members.
  if (Object.hasOwn(set.icons, name)) return set.icons[name];
  const parent = set.aliases?.[name]?.parent;
  return parent ? findIcon(set, parent) : undefined;
}

function drawIcon(set: IconSet, icon: Icon, colour: string): string {
  // The icon's own size wins over that of its set; 16 is the last resort.
  const width = icon.width ?? set.width ?? 16;
  const height = icon.height ?? set.height ?? 16;
  const box = `${icon.left ?? 0} ${icon.top ?? 0} ${width} ${height}`;
  const body = icon.body.replaceAll('currentColor', colour);
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${box}">${body}</svg>`;
}
