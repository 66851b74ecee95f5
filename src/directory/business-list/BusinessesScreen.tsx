import {
  useNavigation,
  useRoute,
  type NavigationProp,
  type RouteProp,
} from '@react-navigation/native';

import type { TabParams } from '@/core/navigation/routes';

import { BusinessesHomeScreen } from '../directory-home/BusinessesHomeScreen';
import { FilteredBusinessList } from './FilteredBusinessList';

/** The whole directory or, when somebody comes for a category or a search, the list of that. */
export default function BusinessesScreen() {
  const { params } = useRoute<RouteProp<TabParams, 'BusinessesTab'>>();
  const tab = useNavigation<NavigationProp<TabParams, 'BusinessesTab'>>();
  if (!params?.categoryId && !params?.search) return <BusinessesHomeScreen />;
  return (
    <FilteredBusinessList
      route={params}
      onBack={
        params.fromDirectory ? () => tab.setParams({ categoryId: null, search: '' }) : undefined
      }
    />
  );
}
