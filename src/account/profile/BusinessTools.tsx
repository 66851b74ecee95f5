/*
 * Offers the business, the driver's dashboard and the registration of a business, each only to a
 * user it applies to. Ownership and driving come from useRoles, whose result also goes to the
 * badge counts, while the right to register is read from the user. Until the roles are known, two
 * placeholder rows hold the place.
 */
import { useNavigation } from '@react-navigation/native';

import type { SessionUser } from '@/core/session/sessionCheck';
import { useText } from '@/i18n/LocaleProvider';

import { HubRow } from './HubRow';
import { HubSection, HubSkeletonRow } from './HubSection';
import { userCanRegisterBusiness } from './roles';
import { useToolBadges } from './toolBadges';
import { useRoles } from './useRoles';

/** The way to the owner's and the driver's side of the app, for those who have one. */
export function BusinessTools({ user }: { user: SessionUser }) {
  const navigation = useNavigation();
  const text = useText();
  const roles = useRoles();
  // The driver's badge adds both delivery counts: 2 available and 1 active show as 3.
  const { businessPending, deliveryAvailable, deliveryActive } = useToolBadges(roles);
  const title = text('profile.businessTools');

  // Must come before the rows are chosen. Roles that are still unknown would otherwise look like
  // roles the user doesn't have, and rows would be missing without a sign of loading.
  if (!roles.known) {
    return (
      <HubSection title={title}>
        <HubSkeletonRow />
        <HubSkeletonRow />
      </HubSection>
    );
  }
  // When none of the three applies, the children are all null and HubSection draws nothing, so no
  // bare title is left over.
  return (
    <HubSection title={title}>
      {roles.ownsBusiness ? (
        <HubRow
          title={text('navigation.businessManagement')}
          subtitle={text('profile.openBusinessTools')}
          icon="solar:buildings-2-linear"
          badge={businessPending}
          onPress={() => navigation.navigate('BusinessManagement')}
        />
      ) : null}
      {roles.isDriver ? (
        <HubRow
          title={text('delivery.deliveryManagement')}
          subtitle={text('profile.openBusinessTools')}
          icon="solar:delivery-linear"
          badge={deliveryAvailable + deliveryActive}
          onPress={() => navigation.navigate('DeliveryDashboard')}
        />
      ) : null}
      {userCanRegisterBusiness(user) ? (
        <HubRow
          title={text('userPanel.registerBusinessCTA.cta')}
          subtitle={text('profile.createBusinessProfile')}
          icon="solar:add-circle-linear"
          onPress={() => navigation.navigate('BusinessManagement', { screen: 'NewBusiness' })}
        />
      ) : null}
    </HubSection>
  );
}
