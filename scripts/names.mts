/**
 * Finds files that are the same one on a Mac or on Windows: their names differ in case alone, or else
 * in the ending that an import leaves out, such as AddressForm.tsx and addressForm.ts.
 */
import { execFileSync } from 'node:child_process';

const files = execFileSync('git', ['ls-files', '--cached', '--others', '--exclude-standard'], {
  encoding: 'utf8',
});
const spellings = new Map<string, Set<string>>();
for (const file of files.trimEnd().split('\n')) {
  const name = file.replace(/(\.web)?\.(tsx?|mts|js)$/, '');
  for (let path = name; path.includes('/'); path = path.slice(0, path.lastIndexOf('/'))) {
    const folded = path.toLowerCase();
    spellings.set(folded, (spellings.get(folded) ?? new Set()).add(path));
  }
}

const mixedUp = [...spellings.values()].filter(({ size }) => size > 1);
for (const names of mixedUp) console.log(`Differ in case alone: ${[...names].join(', ')}`);
process.exit(mixedUp.length ? 1 : 0);
