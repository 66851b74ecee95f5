import { SILVER_CUSTOMER } from '../../../e2e/people';
import { en } from '../../../src/i18n/dictionaries/en';
import { beginAnew, startApp } from '../phone';
import { press, see } from './steps';

await startApp({ person: SILVER_CUSTOMER });
await press(en.mobileNav.profile);
await see(/^Avin/);
await beginAnew();
await press(en.mobileNav.profile);
await see(/^Avin/);
