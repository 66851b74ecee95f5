import { useText } from '@/i18n/LocaleProvider';
import { LoadFailure } from '@/kit/LoadFailure';

import { PanelHead } from '../panel/PanelHead';
import { FormSkeleton } from './FormSkeleton';
import { useRegistration } from './useRegistration';
import { BusinessAddPlaceForm } from './wizard/BusinessAddPlaceForm';

/** Registers a new business. */
export function NewBusinessScreen() {
  const text = useText();
  return (
    <>
      <PanelHead title={text('dashboard.title')} />
      <OpenRegistration />
    </>
  );
}

function OpenRegistration() {
  const text = useText();
  const { data, isFetching, refetch, replace } = useRegistration();
  // Over a registration that didn't load, an empty form would be saved.
  if (data === undefined) {
    return isFetching ? (
      <FormSkeleton />
    ) : (
      <LoadFailure
        title={text('businessManagement.errors.fetchData')}
        onRetry={() => void refetch()}
      />
    );
  }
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
