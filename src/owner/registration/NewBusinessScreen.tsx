/*
 * Decides between two forms by the route. Without a business id the open registration is loaded
 * into the form for adding a business; with one, that business is loaded into the editor. A
 * rejected business that turns out to be the open registration is led over to the first form, by
 * navigating to this same route without an id.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import type { PanelParams } from '@/core/navigation/routes';
import type { Id } from '@/core/records/serverRecord';
import { useText } from '@/i18n/LocaleProvider';
import { LoadFailure } from '@/kit/LoadFailure';

import { PanelHead } from '../panel/PanelHead';
import { usePanelNavigation } from '../panel/usePanelNavigation';
import { EditBusinessForm } from './editor/EditBusinessForm';
import { FormSkeleton } from './FormSkeleton';
import { useRegistration } from './useRegistration';
import { BusinessAddPlaceForm } from './wizard/BusinessAddPlaceForm';

/** Registers a new business, or changes the one that the route names. */
export function NewBusinessScreen() {
  const text = useText();
  // The route can come without params, which means a new registration.
  const { businessId, editMode = false } =
    useRoute<RouteProp<PanelParams, 'NewBusiness'>>().params ?? {};
  return (
    <>
      <PanelHead title={text('dashboard.title')} />
      {businessId ? (
        <BusinessEditor key={businessId} businessId={businessId} stays={editMode} />
      ) : (
        <OpenRegistration />
      )}
    </>
  );
}

function OpenRegistration() {
  // Only undefined counts as not loaded; any other answer, null included, goes on to the form.
  const { data, isFetching, refetch, replace } = useRegistration();
  // Over a registration that didn't load, an empty form would be saved.
  if (data === undefined) return <NotThere isFetching={isFetching} refetch={refetch} />;
  return (
    <BusinessAddPlaceForm
      registration={data}
      onSaved={replace}
      reload={async () => {
        const answer = await refetch();
        return answer.isSuccess ? answer.data : undefined;
      }}
    />
  );
}

interface EditorProps {
  businessId: Id;
  /** The owner wants to change the business, even if its registration could be sent again. */
  stays: boolean;
}

function BusinessEditor({ businessId, stays }: EditorProps) {
  const navigation = usePanelNavigation();
  // The business can be present beside an error. The form is then told that it is outdated, except
  // while another fetch runs.
  const { data: business, isFetching, isError, refetch } = useRegistration(businessId);
  const open = useRegistration(undefined, !!business?.is_rejected);
  // The ids are compared as text, so 12 and "12" match. A missing open registration gives
  // "undefined", which matches no real id.
  const canResubmit = !!business?.is_rejected && String(open.data?.id) === String(business.id);

  const resubmit = () => navigation.navigate('NewBusiness', undefined);
  // As an effect event it uses the latest navigation without being a dependency, so the effect
  // runs again only when `leads` changes.
  const leadOn = useEffectEvent(resubmit);
  const leads = canResubmit && !stays;
  useEffect(() => {
    if (leads) leadOn();
  }, [leads]);

  if (!business) return <NotThere isFetching={isFetching} refetch={refetch} />;
  // For a rejected business the editor waits until the open registration is known, or it would
  // appear briefly before the owner is led on.
  if (leads || (business.is_rejected && open.isLoading)) return <FormSkeleton />;
  return (
    <EditBusinessForm
      business={business}
      outdated={isError && !isFetching}
      reload={async () => (await refetch()).isSuccess}
      onResubmit={canResubmit ? resubmit : undefined}
      waitsFor={business.is_rejected && !canResubmit ? open.data?.information.name : undefined}
    />
  );
}

function NotThere({ isFetching, refetch }: { isFetching: boolean; refetch: () => unknown }) {
  const text = useText();
  if (isFetching) return <FormSkeleton />;
  return (
    <LoadFailure
      title={text('businessManagement.errors.fetchData')}
      onRetry={() => void refetch()}
    />
  );
}
