/*
 * Opens the page of the business named in the route. The id is normalized first, and without a
 * usable one the missing-business page appears with no request made. Otherwise LoadedBusiness runs
 * the query and picks between page, skeleton, missing business and a failure that can be retried.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';

import { ScreenHead } from '@/core/chrome/ScreenHead';
import type { RootParams } from '@/core/navigation/routes';
import { normalizeBusinessId } from '@/core/records/positiveId';
import type { TravelEstimate } from '@/core/records/travelEstimate';
import { useText } from '@/i18n/LocaleProvider';
import { LoadFailure } from '@/kit/LoadFailure';
import { Screen } from '@/kit/Screen';
import { ZEZ_COLORS } from '@/kit/theme';

import { BusinessNotFound, businessQuery } from './businessQuery';
import { BusinessPage } from './BusinessPage';
import { BusinessPageSkeleton } from './BusinessPageSkeleton';
import { MissingBusiness } from './MissingBusiness';

/** The page of one business. Another business on the same route begins anew. */
export default function BusinessDetailScreen() {
  const { params } = useRoute<RouteProp<RootParams, 'BusinessDetail'>>();
  const id = normalizeBusinessId(params?.id);
  return (
    <Screen background={ZEZ_COLORS.card}>
      {id ? (
        <LoadedBusiness key={id} id={id} distance={params.exploreDistanceInfo} />
      ) : (
        <MissingBusiness />
      )}
    </Screen>
  );
}

interface LoadedBusinessProps {
  id: string;
  distance?: TravelEstimate;
}

function LoadedBusiness({ id, distance }: LoadedBusinessProps) {
  const text = useText();
  const { data, error, isFetching, refetch } = useQuery(businessQuery(id));
  // The order matters. Data comes first, so a refetch that runs or fails leaves the page standing;
  // fetching comes before the error, so a retry shows the skeleton again.
  if (data) return <BusinessPage pageId={id} business={data} distance={distance} />;
  if (isFetching) return <BusinessPageSkeleton />;
  if (error instanceof BusinessNotFound) return <MissingBusiness />;
  return (
    <>
      <ScreenHead />
      <LoadFailure title={text('businessPage.loadError')} onRetry={() => void refetch()} />
    </>
  );
}
