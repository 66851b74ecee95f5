/*
 * Picks one of the owner's businesses and shows its incoming orders, with a switch to the others
 * when there are several. The outer component waits for the businesses and mounts the inner one
 * only when there is at least one. The inner one keeps the chosen id and the status filter, and
 * both feed the order query as well as the list's key. A choice can come from navigation
 * parameters, from the select above the list, or from the hint under an empty list.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';

import type { PanelParams } from '@/core/navigation/routes';
import type { Id } from '@/core/records/serverRecord';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { LoadFailure } from '@/kit/LoadFailure';
import { useScreenOn } from '@/platform/screenOn';

import type { OwnBusiness } from '../ownBusiness';
import { NoBusiness } from '../panel/NoBusiness';
import { PanelHead } from '../panel/PanelHead';
import { useOwnBusinesses } from '../useOwnBusinesses';
import { BusinessSelect } from './BusinessSelect';
import { IncomingOrderList } from './IncomingOrderList';
import { OrdersSkeleton } from './OrdersSkeleton';
import { OtherBusinessOrders } from './OtherBusinessOrders';
import { RingingNote } from './RingingNote';
import { useIncomingOrders, useWaitingCounts } from './useIncomingOrders';

/** The orders that an owner's businesses get, one business at a time. New ones ring. */
export function MenuOrdersScreen() {
  const text = useText();
  const { data: businesses, isError, refetch } = useOwnBusinesses();
  // Businesses that have loaded win over an error, so a refetch that fails later doesn't take the
  // orders off the screen.
  return (
    <>
      <PanelHead title={text('dashboard.menuOrders')} subtitle={text('dashboard.menuOrdersDesc')} />
      {businesses?.length ? (
        <OrdersOf businesses={businesses} />
      ) : businesses ? (
        <NoBusiness title={text('dashboard.noBusinessesYet')} />
      ) : isError ? (
        <LoadFailure title={text('menuOrders.errorLoading')} onRetry={() => void refetch()} />
      ) : (
        <View style={{ paddingHorizontal: 16 }}>
          <OrdersSkeleton />
        </View>
      )}
    </>
  );
}

function OrdersOf({ businesses }: { businesses: OwnBusiness[] }) {
  const { locale } = useLocale();
  const { params } = useRoute<RouteProp<PanelParams, 'MenuOrders'>>();
  // Compares as numbers, so "12" from a link finds the business with id 12. Without a wanted id
  // the number is NaN, which equals nothing, and none is found.
  const find = (wanted?: Id) => businesses.find(({ id }) => Number(id) === Number(wanted));
  const [chosen, choose] = useState<Id>();
  const [status, setStatus] = useState<string>();
  // Each navigation brings parameters of its own, also when they say the same as before.
  const [applied, setApplied] = useState<typeof params>();
  // Setting state while rendering makes React start over with the new values before it renders the
  // list, so the former business doesn't flash up. `applied` has to be set first of all, or this
  // would repeat without end. An id that matches no business leaves the present choice alone.
  if (params !== applied) {
    setApplied(params);
    const named = find(params?.businessId);
    if (named) choose(named.id);
    // A filter left from before could hide the very orders that the navigation wants to show.
    if (named && params?.focusPending) setStatus(undefined);
  }
  // Falls back to the first business before any choice, and when the chosen one has gone. The `!`
  // holds because this component is only mounted with a list that isn't empty.
  const business = find(chosen) ?? businesses[0]!;

  // The filter belonged to the former business, so the next one starts with orders in any state.
  function switchTo(id: Id) {
    choose(id);
    setStatus(undefined);
  }

  const staysOn = useScreenOn();
  const list = useIncomingOrders({ businessId: business.id, status, aloud: true });
  // Counts for all businesses, not just the chosen one, as the select and the empty hint show them
  // too. One without an id turns into an empty array, which `flatMap` drops.
  const waiting = useWaitingCounts(businesses.flatMap(({ id }) => id ?? []));
  return (
    <IncomingOrderList
      // Another list begins at its top, with all its cards closed.
      key={`${business.id} ${status}`}
      {...list}
      businessName={business.name[locale]}
      waiting={waiting.get(String(business.id)) ?? 0}
      status={status}
      onStatus={setStatus}
      head={
        <>
          {staysOn ? <RingingNote /> : null}
          {businesses.length > 1 ? (
            <BusinessSelect
              businesses={businesses}
              selected={business}
              waiting={waiting}
              onSelect={switchTo}
            />
          ) : null}
        </>
      }
      whenEmpty={
        <OtherBusinessOrders
          businesses={businesses.filter((other) => other !== business)}
          waiting={waiting}
          onSwitch={switchTo}
        />
      }
    />
  );
}
