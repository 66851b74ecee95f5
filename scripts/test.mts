/**
 * All checks: types, style, unit tests, browser tests on the exported web app, and the
 * Android bundle on a phone made of paper; with --release also those of what is shipped. They run
 * side by side; what they print stands one after the other.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { existsSync, mkdirSync, readFileSync, rmSync } from 'node:fs';
import { PassThrough } from 'node:stream';

const RESULTS = 'node_modules/.cache/test-results';
rmSync(RESULTS, { recursive: true, force: true });
mkdirSync(RESULTS, { recursive: true });

const webApp = check('Web app', 'npx tsx scripts/build.ts web');
const phoneApp = check('Phone app', 'npx tsx scripts/build.ts phone', { after: webApp });
const checks = [
  check('Types', 'npx tsc --noEmit'),
  check('Lint', 'npx eslint . --max-warnings 0'),
  check('Names', 'npx tsx scripts/names.mts'),
  check('Loops', 'npx tsx scripts/loops.mts'),
  check('Unused exports', 'npx tsx scripts/unused.mts'),
  check('Format', 'npx prettier --check . --log-level warn'),
  check('Packaged icons', 'npx tsx scripts/icons.mts --check'),
  check('Packaged map page', 'npx tsx scripts/maps.mts --check'),
  webApp,
  check('Unit tests', `npx jest --json --outputFile ${RESULTS}/unit.json`),
  testOn('browser', webApp),
  phoneApp,
  testOn('phone', phoneApp),
];
if (process.argv.includes('--release')) {
  const bundle = check('Android bundle', '.ci/android-bundle', { after: phoneApp });
  checks.push(
    bundle,
    check('Android project', '.ci/android-project', { after: bundle }),
    check('No release in the open', '.ci/safe-address', { after: bundle }),
  );
}

const unsound: string[] = [];
for (const { name, output, status } of checks) {
  console.log(`\n> ${name}`);
  for await (const part of output) process.stdout.write(part);
  if ((await status) !== 0) unsound.push(name);
}

const unit = readResults('unit');
let passed = unit?.numPassedTests ?? 0;
// What can't even start has no failed test of its own.
let failed = unit ? unit.numFailedTests + unit.numRuntimeErrorTestSuites : 1;
const unsteady: string[] = [];
for (const device of ['browser', 'phone']) {
  const { stats, errors, suites = [] } = readResults(device) ?? {};
  unsteady.push(...suites.flatMap(findUnsteady));
  passed += stats ? stats.expected + stats.flaky : 0;
  failed += stats ? stats.unexpected + errors.length : 1;
}
if (unsteady.length) {
  console.log(`\nPassed only the second time:\n${unsteady.map((name) => `  ${name}`).join('\n')}`);
}
if (unsound.length) console.log(`\nNot in order: ${unsound.join(', ')}`);
console.log(`\n${passed} passed, ${failed} failed`);
process.exit(unsound.length ? 1 : 0);

interface Check {
  name: string;
  output: PassThrough;
  status: Promise<number>;
}

/** Starts a check, at once or after another one, and keeps what it prints until its turn. */
function check(
  name: string,
  command: string,
  { after, env }: { after?: Check; env?: object } = {},
) {
  const output = new PassThrough({ highWaterMark: Number.MAX_SAFE_INTEGER });
  async function run() {
    await after?.status;
    const began = Date.now();
    const child = spawn(command, {
      shell: true,
      stdio: ['ignore', 'pipe', 'pipe'],
      env: { ...process.env, ...env },
    });
    child.stdout.pipe(output, { end: false });
    child.stderr.pipe(output, { end: false });
    const [status] = await once(child, 'close');
    output.end(`(${Math.round((Date.now() - began) / 1000)} s)\n`);
    return Number(status ?? 1);
  }
  return { name, output, status: run() };
}

/** The tests in e2e for one of the devices of playwright.config.ts, once its app is built. */
function testOn(device: 'browser' | 'phone', app: Check) {
  const name = device === 'browser' ? 'Browser tests' : 'Phone tests';
  return check(name, `npx playwright test --project='${device}*' --reporter=list,json`, {
    after: app,
    env: { PLAYWRIGHT_JSON_OUTPUT_NAME: `${RESULTS}/${device}.json` },
  });
}

function readResults(name: string) {
  const file = `${RESULTS}/${name}.json`;
  return existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : undefined;
}

interface Suite {
  title: string;
  suites?: Suite[];
  specs: { title: string; tests: { projectName: string; status: string }[] }[];
}

/** The names of the tests that failed at first. */
function findUnsteady({ title, suites = [], specs }: Suite): string[] {
  const own = specs.flatMap((spec) =>
    spec.tests
      .filter(({ status }) => status === 'flaky')
      .map(({ projectName }) => `${spec.title} (${projectName})`),
  );
  return [...own, ...suites.flatMap(findUnsteady)].map((name) => `${title} › ${name}`);
}
