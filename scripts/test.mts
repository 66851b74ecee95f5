/** All checks: types, style, unit tests, and browser tests on the exported web app. */
import { spawnSync } from 'node:child_process';
import { mkdirSync, readFileSync } from 'node:fs';

const RESULTS = 'node_modules/.cache/test-results';
mkdirSync(RESULTS, { recursive: true });

const unsound: string[] = [];
function check(name: string, command: string, env = {}) {
  console.log(`\n> ${name}`);
  const { status } = spawnSync(command, {
    shell: true,
    stdio: 'inherit',
    env: { ...process.env, ...env },
  });
  if (status !== 0) unsound.push(name);
}

check('Types', 'npx tsc --noEmit');
check('Lint', 'npx eslint . --max-warnings 0');
check('Format', 'npx prettier --check . --log-level warn');
check('Packaged icons', 'npx tsx scripts/icons.mts --check');
check('Packaged map page', 'npx tsx scripts/maps.mts --check');
check('Unit tests', `npx jest --json --outputFile ${RESULTS}/unit.json`);
check('Web app', 'npx tsx scripts/build.ts web');
check('Browser tests', 'npx playwright test --reporter=list,json', {
  PLAYWRIGHT_JSON_OUTPUT_NAME: `${RESULTS}/browser.json`,
});

const unit = readResults('unit');
const browser = readResults('browser').stats;
const passed = unit.numPassedTests + browser.expected + browser.flaky;
// A suite that can't even start has no failed test of its own.
const failed = unit.numFailedTests + unit.numRuntimeErrorTestSuites + browser.unexpected;
if (unsound.length) console.log(`\nNot in order: ${unsound.join(', ')}`);
console.log(`\n${passed} passed, ${failed} failed`);
process.exit(unsound.length ? 1 : 0);

function readResults(name: string) {
  return JSON.parse(readFileSync(`${RESULTS}/${name}.json`, 'utf8'));
}
