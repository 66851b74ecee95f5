import { SILVER_CUSTOMER } from '../../../e2e/people';
import { startApp, tapMessage } from '../phone';
import { see } from './steps';

await tapMessage({ type: 'order_status', order_id: 50226 }, true);
await startApp({ person: SILVER_CUSTOMER, language: 'ku' });
await see('#50226');
