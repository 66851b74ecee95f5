import { useState } from 'react';

import { needsDecision } from '@/core/records/orderFacts';
import type { Id } from '@/core/records/serverRecord';

import { IncomingOrderList } from './IncomingOrderList';
import { useIncomingOrders } from './useIncomingOrders';

interface Props {
  businessId: Id;
  businessName: string;
}

/** The orders of the business whose menu is being edited. New ones are announced without a sound. */
export function OwnerOrdersTab({ businessId, ...list }: Props) {
  const [status, setStatus] = useState<string>();
  const orders = useIncomingOrders({ businessId, status });
  return (
    <IncomingOrderList
      key={`${businessId} ${status}`}
      {...orders}
      {...list}
      withCustomer
      waiting={orders.orders?.filter(needsDecision).length ?? 0}
      status={status}
      onStatus={setStatus}
    />
  );
}
