/**
 * Finds files that import each other in a loop. The linter sees only loops that run; here, a type
 * counts too: whoever changes one such file has to understand all of them.
 */
import { execFileSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

const FOLDERS = ['src', 'local-backend', 'testing', 'e2e', 'scripts'];
const ENDINGS = ['.ts', '.tsx', '.mts', '/index.ts', '/index.tsx'];

const listed = execFileSync('git', ['ls-files', '-co', '--exclude-standard', ...FOLDERS], {
  encoding: 'utf8',
});
const files = new Set(
  listed.split('\n').filter((file) => /\.m?tsx?$/.test(file) && existsSync(file)),
);
const imports = new Map([...files].map((file) => [file, readImports(file)]));

const loops = findLoops();
for (const loop of loops) console.log(`Import each other in a loop:\n  ${loop.join('\n  ')}`);
process.exit(loops.length ? 1 : 0);

function readImports(file: string) {
  const text = readFileSync(file, 'utf8');
  return [...text.matchAll(/^(?:import|export)\b[^;']*?from '((?:@\/|\.)[^']+)'/gm)].flatMap(
    ([, name]) => {
      const path = name!.startsWith('@/') ? `src/${name!.slice(2)}` : join(dirname(file), name!);
      return ENDINGS.map((ending) => path + ending).find((target) => files.has(target)) ?? [];
    },
  );
}

/** Tarjan's algorithm: the groups of files in which each one leads to all the others. */
function findLoops() {
  const found: string[][] = [];
  const order = new Map<string, number>();
  const lowest = new Map<string, number>();
  const open: string[] = [];

  function visit(file: string) {
    order.set(file, order.size);
    lowest.set(file, order.get(file)!);
    open.push(file);
    for (const next of imports.get(file)!) {
      if (!order.has(next)) visit(next);
      if (open.includes(next)) {
        lowest.set(file, Math.min(lowest.get(file)!, lowest.get(next)!));
      }
    }
    if (lowest.get(file) !== order.get(file)) return;
    const group = open.splice(open.indexOf(file));
    if (group.length > 1) found.push(group);
  }
  for (const file of files) if (!order.has(file)) visit(file);
  return found;
}
