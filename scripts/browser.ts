/*
 * Finds an executable for Playwright, with cheap lookups first and installation only when these
 * give nothing. After each successful install the matching lookup runs again, because an
 * installer's success alone doesn't give a path. The helpers turn failure into undefined or false,
 * so control falls through to the next way, and the process ends with code 1 when none is left.
 */
import { execFileSync, execSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';

import { chromium } from '@playwright/test';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];

/**
 * The Chromium or Chrome that drives the app: the CHROMIUM setting, one on the PATH, or one that
 * is installed now.
 */
export function findBrowser(): string {
  const known = process.env.CHROMIUM || onPath() || downloaded();
  if (known) return known;
  console.log('No Chromium found: getting one.');
  const installed = install('npx playwright install chromium') && downloaded();
  if (installed) return installed;
  if (isDebianRoot() && install('apt-get update && apt-get install -y chromium')) {
    const packaged = onPath();
    if (packaged) return packaged;
  }
  console.error('Install Chromium or Chrome, or name one in the CHROMIUM variable.');
  process.exit(1);
}

function onPath() {
  for (const name of NAMES) {
    try {
      return execFileSync('which', [name], { encoding: 'utf8' }).trim();
    } catch {
      // The next name may be there.
    }
  }
}

function downloaded() {
  // Playwright names the path where its own build belongs even if nothing is there, hence the
  // check.
  const path = chromium.executablePath();
  return existsSync(path) ? path : undefined;
}

function install(command: string) {
  try {
    execSync(command, { stdio: 'ignore', timeout: 300000 });
    return true;
  } catch {
    return false;
  }
}

function isDebianRoot() {
  const release = existsSync('/etc/os-release') ? readFileSync('/etc/os-release', 'utf8') : '';
  return process.getuid?.() === 0 && /debian/i.test(release);
}
