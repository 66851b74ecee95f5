import { DRIVER } from '../../../e2e/people';
import { tellExpo } from '../native/expo';
import { startWithoutScreen } from '../phone';
import { hear } from './steps';

// The phone has ended the app in the middle of a shift, and goes on telling it where the driver is.
await startWithoutScreen({ person: DRIVER, kept: { driver_bg_location_active: 1 } });
const coords = { latitude: 36.2, longitude: 44, accuracy: 5 };
tellExpo('ExpoTaskManager', 'task', {
  data: { locations: [{ coords, timestamp: Date.now() }] },
  error: null,
  executionInfo: { eventId: '1', taskName: 'ziruzi-driver-live-location' },
});
await hear(/^POST .*location.batch$/);
