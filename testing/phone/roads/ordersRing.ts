import assert from 'node:assert';

import { OWNER } from '../../../e2e/people';
import { en } from '../../../src/i18n/dictionaries/en';
import { ask } from '../backend';
import { done } from '../device';
import { isAppBehind, layAside, speedUp, wait } from '../native/activity';
import { pressInAlert } from '../native/alerts';
import { audioPlayers } from '../native/sound';
import { startApp } from '../phone';
import { hear, press, see } from './steps';

const ALARMS = 40;

await startApp({ person: OWNER });
await press(en.mobileNav.profile);
await press(en.navigation.businessManagement);
await press(en.navigation.sideMenu);
await press(/^Orders/);
await see(en.menuOrders.confirmOrder);
await wait(1000);

// The phone stands on the counter, and nobody has a hand free for an order.
layAside();
await ask('/control/new-order', {});
await hear(/^SOUND$/);
speedUp(400);
await pressInAlert(en.common.ok);
await ask('/control/new-order', {});
const alarms = () => done.filter((each) => each === 'SOUND').length;
for (const end = Date.now() + 60_000; alarms() < ALARMS && Date.now() < end; await wait(20));
assert.ok(alarms() >= ALARMS, `Only ${alarms()} alarms were heard.`);
speedUp(1);
await wait(200);
assert.equal(audioPlayers.size, 0);
assert.equal(isAppBehind(), false);
