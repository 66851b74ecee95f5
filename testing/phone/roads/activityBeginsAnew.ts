import { SILVER_CUSTOMER } from '../../../e2e/people';
import { en } from '../../../src/i18n/dictionaries/en';
import { device } from '../device';
import { beginAnew, startApp } from '../phone';
import { press, see } from './steps';

await startApp({ person: SILVER_CUSTOMER });
const seeAvin = async () => {
  await press(en.mobileNav.profile);
  await see(/^Avin/);
};
await seeAvin();
await beginAnew();
await seeAvin();
device.isOnline = false;
await beginAnew();
await seeAvin();
