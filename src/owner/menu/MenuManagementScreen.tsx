/*
 * Leads an owner from the list of their businesses to the menu of one. The head is drawn at once,
 * while `ChosenBusiness` waits for the list and then shows a notice, a selector or the business
 * itself, whose menu stays locked until it is approved. The choice is an id that `useChosenId`
 * takes from the route or from the owner's pick.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';

import type { PanelParams } from '@/core/navigation/routes';
import { useText } from '@/i18n/LocaleProvider';
import { GivesWay } from '@/kit/GivesWay';
import { LoadFailure } from '@/kit/LoadFailure';

import { NoBusiness } from '../panel/NoBusiness';
import { PanelHead } from '../panel/PanelHead';
import { useOwnBusinesses } from '../useOwnBusinesses';
import { BusinessBar } from './business/BusinessBar';
import { BusinessSelector } from './business/BusinessSelector';
import { LockedMenu } from './business/LockedMenu';
import { RowSkeletons } from './items/RowSkeletons';
import { ManagedMenu } from './ManagedMenu';
import { getBusinessApprovalState } from './records/approval';

/** Where owners keep the menus of their businesses. */
export function MenuManagementScreen() {
  const text = useText();
  return (
    <>
      <PanelHead title={text('menuManagement.title')} subtitle={text('menuManagement.subtitle')} />
      <ChosenBusiness />
    </>
  );
}

function ChosenBusiness() {
  const text = useText();
  const { data: businesses, isError, refetch } = useOwnBusinesses();
  const { chosenId, choose } = useChosenId();

  if (!businesses) {
    return isError ? (
      <LoadFailure
        title={text('businessManagement.postsStories.errors.loadBusinesses')}
        onRetry={() => void refetch()}
      />
    ) : (
      <RowSkeletons />
    );
  }
  // This split tells the cases apart: no `first` means an empty list, and no `others` a single
  // business.
  const [first, ...others] = businesses;
  if (!first) {
    return (
      <NoBusiness icon="solar:buildings-2-linear" title={text('menuManagement.noBusinessesYet')} />
    );
  }
  // A single business is taken whatever the route names. Among several, ids are compared as
  // strings, so an id of 7 fits '7'. A null choice, or an id that is not in the list, finds
  // nothing and leads to the selector.
  const business = others.length
    ? businesses.find(({ id }) => id && String(id) === chosenId)
    : first;
  if (!business?.id) return <BusinessSelector businesses={businesses} onSelect={choose} />;

  const state = getBusinessApprovalState(business);
  // Undefined for a single business, which leaves out the link to change it. For several, a null
  // choice brings the selector back.
  const onChange = others.length ? () => choose(null) : undefined;
  return (
    <>
      <GivesWay>
        <BusinessBar business={business} onChange={onChange} />
      </GivesWay>
      {state === 'approved' ? (
        // Nothing that was begun for one business goes on for another.
        <ManagedMenu key={business.id} businessId={business.id} business={business} />
      ) : (
        <LockedMenu state={state} onChange={onChange} />
      )}
    </>
  );
}

/** The business that the route names, at each navigation, until the owner picks another. */
function useChosenId() {
  const { params } = useRoute<RouteProp<PanelParams, 'MenuManagement'>>();
  const [{ chosenId, from }, set] = useState(() => ({ chosenId: idOf(params), from: params }));
  // Setting state while rendering makes React render again before it goes on to the children, so
  // the former business is not drawn for the new params. `from` then equals `params`, which ends
  // the loop and lets a pick by `choose` last until the next navigation.
  if (from !== params) set({ chosenId: idOf(params), from: params });
  return { chosenId, choose: (id: string | null) => set({ chosenId: id, from: params }) };
}

function idOf(params: PanelParams['MenuManagement']) {
  // Either spelling is accepted, `businessId` first. A number becomes a string, 12 giving '12', to
  // suit the comparison in `ChosenBusiness`.
  const id = params?.businessId ?? params?.business_id;
  return id === undefined ? null : String(id);
}
