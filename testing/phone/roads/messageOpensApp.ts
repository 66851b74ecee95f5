import { SILVER_CUSTOMER } from '../../../e2e/people';
import { ku } from '../../../src/i18n/dictionaries/ku';
import { startApp, tapMessage } from '../phone';
import { see } from './steps';

await tapMessage({ type: 'order_status', order_id: 50226 }, true);
await startApp({ person: SILVER_CUSTOMER, language: 'ku' });
await see('#50226');

// It has stayed there since a driver had this phone.
await tapMessage({ type: 'delivery_order', order_id: 50225 });
await see(ku.notifications.title);
