import { readFileSync } from 'node:fs';

import type { AxeResults } from 'axe-core';

import { expect, test } from './app';
import { SCREENS } from './screens';
import { inEachLanguage } from './screens/openScreen';

declare const axe: { run: (part: Node, options: object) => Promise<AxeResults> };

const axeSource = readFileSync(require.resolve('axe-core/axe.min.js'), 'utf8');
const RULES = ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'];
/** Sheets have a name, and the names of controls leave out nothing that they show. */
const MORE = ['aria-dialog-name', 'label-content-name-mismatch'];

test.use({ viewport: { width: 360, height: 740 } });

for (const screen of SCREENS) {
  test(`everybody can read and use: ${screen.name}`, async ({ browser, backend }) => {
    const newPage = () => browser.newPage();
    await inEachLanguage(newPage, backend, screen, async (page, language) => {
      await expect(page.locator('html')).toHaveAttribute(
        'lang',
        language === 'ku' ? 'ckb' : language,
      );
      await page.evaluate(axeSource);
      const { violations } = await page.evaluate(
        ([tags, more]) => {
          // Nobody reaches what a sheet covers.
          const sheet = [...document.querySelectorAll('[aria-modal="true"]')].at(-1);
          const rules = Object.fromEntries(more.map((rule) => [rule, { enabled: true }]));
          return axe.run(sheet ?? document, { runOnly: tags, rules });
        },
        [RULES, MORE] as const,
      );
      expect.soft(violations.flatMap(describe), language).toEqual([]);
    });
  });
}

/** One line for each place: the rule, what is wrong, and where. */
const describe = ({ id, nodes }: AxeResults['violations'][number]) =>
  nodes.map(({ failureSummary, html }) => `${id}: ${failureSummary?.split('\n')[1]} ${html}`);
