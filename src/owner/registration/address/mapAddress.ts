import { queryOptions, useQuery, useQueryClient } from '@tanstack/react-query';

import { nameOnMap, waitForRest } from '@/addresses/geocoding';
import type { Localized } from '@/core/records/localized';
import type { AppLanguage } from '@/i18n/languages';
import { useLocale } from '@/i18n/LocaleProvider';
import type { Position } from '@/platform/position';
import { within } from '@/platform/within';

import type { MapAddress, StoredPlace } from '../registration';

/** How long a form that is sent waits for the names of its point. */
const LONGEST_WAIT_MS = 4000;

/**
 * What the map calls a point. The stored names belong to the stored point; of any other, the map is
 * asked once it rests, and until it answers there is no name.
 */
export function useMapAddress(position: Position | undefined, stored: StoredPlace) {
  const { locale } = useLocale();
  const queryClient = useQueryClient();
  const isStored = !!position && !!stored.map.detected && isSamePoint(position, stored.position);
  const names = queryOptions({
    queryKey: ['map-address', position],
    queryFn: async ({ signal }) => {
      await waitForRest(signal);
      return fetchMapNames(position!, signal);
    },
    staleTime: Infinity,
  });
  const { data } = useQuery({ ...names, enabled: !!position && !isStored });
  return {
    mapAddress: isStored ? stored.map : joinMapNames(data, locale),
    /** The names of a point that was set a moment ago are still on their way. */
    async awaitMapAddress() {
      if (isStored) return stored.map;
      const found = position && within(LONGEST_WAIT_MS, queryClient.fetchQuery(names));
      return joinMapNames(await found?.catch(() => undefined), locale);
    },
  };
}

async function fetchMapNames(position: Position, signal: AbortSignal): Promise<Localized> {
  const ask = (language: AppLanguage) => nameOnMap(position, language, signal);
  const answers = await Promise.allSettled([ask('en'), ask('ar'), ask('ku')]);
  const [en = '', ar = '', ku = ''] = answers.map((answer) =>
    answer.status === 'fulfilled' ? answer.value : '',
  );
  if (!en && !ar && !ku) throw new Error('The map has no name for this point');
  return { en, ar, ku };
}

/** Where the map has no name in a language, the one that the app shows stands in. */
function joinMapNames(names: Localized | undefined, language: AppLanguage): MapAddress {
  const { en = '', ar = '', ku = '' } = names ?? {};
  const detected = names?.[language] || en || ku || ar;
  return { detected, en: en || detected, ckb: ku || detected, ar: ar || detected };
}

const isSamePoint = (one?: Position, other?: Position) =>
  one?.latitude === other?.latitude && one?.longitude === other?.longitude;
