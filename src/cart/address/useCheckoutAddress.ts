import { useQuery } from '@tanstack/react-query';
import { useEffect, useState } from 'react';

import { addressesQuery } from '@/addresses/useAddresses';
import { normalizePositiveId } from '@/core/records/positiveId';
import type { SavedAddress } from '@/core/records/savedAddress';
import { useUserKey } from '@/core/session/userKey';

import {
  chooseCheckoutAddress,
  findAddress,
  getCurrentLocationForAddressSelection,
} from './addressChoice';
import { getLastOrderAddressFromStorage } from './lastOrderAddress';

const NO_ADDRESSES: SavedAddress[] = [];

/**
 * The saved addresses, and the one that the order goes to. It is chosen anew each time that the
 * checkout opens, that is, for each mount; then it stays until the customer picks another or
 * deletes it. `returned` is an address that was chosen on another screen.
 */
export function useCheckoutAddress(returned: SavedAddress | null = null) {
  const userKey = useUserKey();
  const { data, isFetching, isError, refetch } = useQuery({
    ...addressesQuery(userKey),
    enabled: !!userKey,
    refetchOnMount: 'always',
  });
  const facts = useFacts();
  const [chosen, setChosen] = useState(returned);
  const [lastReturned, setLastReturned] = useState(returned);
  if (returned !== lastReturned) {
    setLastReturned(returned);
    if (returned) setChosen(returned);
  }

  const addresses = data ?? NO_ADDRESSES;
  const listed = findAddress(addresses, chosen?.id);
  // One that was just saved is not in the list before that was loaded again.
  const awaited = isFetching || isError ? chosen : null;
  const usual = facts && chooseCheckoutAddress(addresses, facts);
  const address = listed ?? awaited ?? usual;
  if (!isFetching && facts && address !== chosen) setChosen(address);

  return {
    addresses,
    /** Known addresses can be used at once, however long the server takes to confirm them. */
    address,
    loading: !address && !!userKey && (isFetching || !facts),
    /** There may be addresses, but they couldn't be loaded. */
    failed: isError && !data,
    reload: () => void refetch(),
    /** Without an id, no order could go there. */
    selectCheckoutAddress(picked: SavedAddress | null | undefined) {
      if (normalizePositiveId(picked?.id)) setChosen(picked!);
    },
  };
}

/** What the phone knows about the customer's whereabouts; nothing while it is being asked. */
function useFacts() {
  const [facts, setFacts] = useState<Parameters<typeof chooseCheckoutAddress>[1] | null>(null);
  useEffect(() => {
    let mounted = true;
    void Promise.all([
      getCurrentLocationForAddressSelection(),
      getLastOrderAddressFromStorage(),
    ]).then(([position, lastOrderAddress]) => {
      if (mounted) setFacts({ position, lastOrderAddressId: lastOrderAddress?.id });
    });
    return () => {
      mounted = false;
    };
  }, []);
  return facts;
}
