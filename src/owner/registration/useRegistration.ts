import { useIsFocused } from '@react-navigation/native';
import { useQuery, useQueryClient } from '@tanstack/react-query';

import { BackendError } from '@/core/api/http';
import { isRecord } from '@/core/api/values';
import { restoreDrafts } from '@/core/forms/drafts';
import type { Id } from '@/core/records/serverRecord';
import { useUserKey } from '@/core/session/userKey';

import { bodyOrNothing, getOpenBusiness } from '../panel/businessPanelApi';
import { noteRefusal } from './refusals';
import { readRegistration, type Registration } from './registration';
import { fetchBusiness } from './registrationApi';

/** A business as its owner fills it in; without an id the registration that is open, or null. */
export function useRegistration(businessId?: Id, enabled = true) {
  const userKey = useUserKey();
  const queryClient = useQueryClient();
  const queryKey = ['owner', 'registration', userKey, businessId ?? null];
  const query = useQuery({
    queryKey,
    queryFn: async () => {
      await restoreDrafts();
      const registration = await (businessId ? fetchBusiness(businessId) : fetchOpenRegistration());
      if (registration) noteRefusal(registration);
      return registration;
    },
    enabled,
    subscribed: useIsFocused(),
    staleTime: 0,
    // On a line that fails now and then, nobody should have to ask again.
    retry: 1,
  });
  return {
    ...query,
    /** Takes over what the server has just answered, and tells the owner's other screens. */
    replace(registration: Registration) {
      queryClient.setQueryData(queryKey, registration);
      void queryClient.invalidateQueries({ queryKey: ['owner'] });
    },
  };
}

async function fetchOpenRegistration() {
  const data = await bodyOrNothing(getOpenBusiness());
  const registration = readRegistration(data);
  // Taken for the news that there is none, anything else would lead to a second registration.
  if (!registration && !isNothing(isRecord(data) && 'data' in data ? data.data : data)) {
    throw new BackendError('No registration came');
  }
  return registration;
}

const isNothing = (content: unknown) => !content || Object.keys(content).length === 0;
