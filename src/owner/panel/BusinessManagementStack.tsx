/*
 * Registers the owner panel's screens with a drawer navigator, whose content lists the ways
 * between them. The navigator gets its label in the current language. Routes are known by name:
 * `NoBusiness`, for one, navigates to `NewBusiness`, so renaming a screen here means changing
 * `PanelParams` and its callers too.
 */
import type { PanelParams } from '@/core/navigation/routes';
import { useText } from '@/i18n/LocaleProvider';

import { MenuManagementScreen } from '../menu/MenuManagementScreen';
import { MenuOrdersScreen } from '../orders/MenuOrdersScreen';
import { NewBusinessScreen } from '../registration/NewBusinessScreen';
import { BusinessAccountingScreen } from './accounting/BusinessAccountingScreen';
import { AllBusinessesScreen } from './dashboard/AllBusinessesScreen';
import { DashboardScreen } from './dashboard/DashboardScreen';
import { BusinessManagementDrawerContent } from './drawer/BusinessManagementDrawerContent';
import { createDrawerNavigator } from './drawer/createDrawerNavigator';
import HotelManagementScreen from './hotel/HotelManagementScreen';
import { ReviewsScreen } from './reviews/ReviewsScreen';
import { PostsStoriesScreen } from './stories/PostsStoriesScreen';

/**
 * Created once, outside the component. Made anew at each render, its components would have new
 * identities, and React would unmount the whole panel and lose the state of its screens.
 */
const Panel = createDrawerNavigator<PanelParams>();

/** The screens of the owner panel, behind their drawer. */
export function BusinessManagementStack() {
  // Read during rendering, so that the label is looked up again whenever the stack renders.
  const text = useText();
  return (
    <Panel.Navigator
      label={text('dashboard.centerManagement')}
      Content={BusinessManagementDrawerContent}
    >
      <Panel.Screen name="Dashboard" component={DashboardScreen} />
      <Panel.Screen name="NewBusiness" component={NewBusinessScreen} />
      <Panel.Screen name="AllBusinesses" component={AllBusinessesScreen} />
      <Panel.Screen name="Reviews" component={ReviewsScreen} />
      <Panel.Screen name="PostsStories" component={PostsStoriesScreen} />
      <Panel.Screen name="MenuManagement" component={MenuManagementScreen} />
      <Panel.Screen name="MenuOrders" component={MenuOrdersScreen} />
      <Panel.Screen name="BusinessAccounting" component={BusinessAccountingScreen} />
      <Panel.Screen name="HotelManagement" component={HotelManagementScreen} />
    </Panel.Navigator>
  );
}
