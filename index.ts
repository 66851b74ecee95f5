import { registerRootComponent } from 'expo';

import '@/driver/locationTask';
import { App } from '@/shell/App';

registerRootComponent(App);
