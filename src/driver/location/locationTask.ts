import { defineLocationTask } from '@/platform/backgroundLocation';

import { DRIVER_LOCATION_TASK } from './backgroundTracking';
import { receiveLocations } from './locationUpload';

// The phone also starts the app without a screen, only to hand over positions. So this file is
// imported by the app's entry itself.
defineLocationTask(DRIVER_LOCATION_TASK, (fixes) => receiveLocations(fixes));
