import { DRIVER } from '../../../e2e/people';
import { tellPosition } from '../native/expo';
import { startWithoutScreen } from '../phone';
import { hear } from './steps';

// The phone has ended the app in the middle of a shift, and goes on telling it where the driver is.
await startWithoutScreen({ person: DRIVER, kept: { driver_bg_location_active: 1 } });
const coords = { latitude: 36.2, longitude: 44, accuracy: 5 };
tellPosition('ziruzi-driver-live-location', { coords, timestamp: Date.now() });
await hear(/^POST .*location.batch$/);
