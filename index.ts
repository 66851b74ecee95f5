/*
 * Runs the location task's module before registering the root component.
 */
import { registerRootComponent } from 'expo';

import '@/driver/location/locationTask';
import { App } from '@/shell/App';

registerRootComponent(App);
