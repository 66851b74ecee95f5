import { useRoute, type RouteProp } from '@react-navigation/native';

import type { RootParams } from '@/core/navigation/routes';
import { normalizeBusinessId } from '@/core/records/positiveId';
import { Screen } from '@/kit/Screen';

import { BusinessMenu, WithoutMenu } from './BusinessMenu';

/** The menu of one business. Another business on the same route begins anew. */
export default function BusinessMenuScreen() {
  const { params } = useRoute<RouteProp<RootParams, 'BusinessMenu'>>();
  const businessId = normalizeBusinessId(params.businessId);
  return (
    <Screen>
      {businessId ? <BusinessMenu key={businessId} businessId={businessId} /> : <WithoutMenu />}
    </Screen>
  );
}
