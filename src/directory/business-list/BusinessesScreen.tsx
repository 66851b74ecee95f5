/*
 * Decides from the parameters of the tab what to show, and keeps no copy of them. Going back from
 * a list that was opened in the directory empties the parameters, which uncovers the directory
 * again.
 */
import {
  useNavigation,
  useRoute,
  type NavigationProp,
  type RouteProp,
} from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { TabParams } from '@/core/navigation/routes';
import { Backstage } from '@/kit/Backstage';

import { BusinessesHomeScreen } from '../directory-home/BusinessesHomeScreen';
import { FilteredBusinessList } from './FilteredBusinessList';

/**
 * The whole directory or, when somebody comes for a category or a search, the list of that. The
 * directory stays behind the list as it was left.
 */
export default function BusinessesScreen() {
  const { params } = useRoute<RouteProp<TabParams, 'BusinessesTab'>>();
  const tab = useNavigation<NavigationProp<TabParams, 'BusinessesTab'>>();
  // Null and an empty search count as nothing asked for, which is what going back relies on.
  const filters = params?.categoryId || params?.search ? params : undefined;
  const [directoryOpened, setDirectoryOpened] = useState(!filters);
  // Set while rendering, so the directory is there without an empty frame first. It never turns
  // false again: once mounted, the directory stays.
  if (!filters && !directoryOpened) setDirectoryOpened(true);
  return (
    <View style={{ flex: 1 }}>
      {directoryOpened ? (
        <Backstage hidden={!!filters} style={{ flex: 1 }}>
          <BusinessesHomeScreen />
        </Backstage>
      ) : null}
      {filters ? (
        <View style={StyleSheet.absoluteFill}>
          <FilteredBusinessList
            route={filters}
            onBack={
              filters.fromDirectory
                ? () => tab.setParams({ categoryId: null, search: '' })
                : undefined
            }
          />
        </View>
      ) : null}
    </View>
  );
}
