import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';

import BottomNavBar from '@/core/chrome/BottomNavBar';
import { ScreenHead } from '@/core/chrome/ScreenHead';
import { openTab } from '@/core/navigation/openTab';
import { BusinessCard } from '@/directory/businesses/BusinessCard';
import { useText } from '@/i18n/LocaleProvider';
import { Notice } from '@/kit/Notice';
import { Screen } from '@/kit/Screen';

import { useFavoritesStore } from './useFavoritesStore';

/** The businesses that were saved on this device. */
export default function BookmarksScreen() {
  const text = useText();
  const navigation = useNavigation();
  const [barHeight, setBarHeight] = useState(0);
  const { favorites, initialized, loadFavorites } = useFavoritesStore();
  useEffect(() => void loadFavorites(), [loadFavorites]);

  return (
    <Screen>
      <ScreenHead
        icon="solar:bookmark-linear"
        title={text('favorites.title')}
        subtitle={text('favorites.description')}
      />
      <FlatList
        data={favorites}
        keyExtractor={({ id }, index) => `${index} ${id}`}
        renderItem={({ item }) => <BusinessCard business={item} />}
        windowSize={10}
        contentContainerStyle={[styles.list, { paddingBottom: barHeight + 16 }]}
        // The device answers before anybody could read that it was asked.
        ListEmptyComponent={
          initialized ? (
            <Notice
              icon="solar:bookmark-linear"
              title={text('favorites.emptyTitle')}
              text={text('favorites.emptyMessage')}
              button={{
                text: text('favorites.browseBusinesses'),
                onPress: () => openTab(navigation, { screen: 'BusinessesTab' }),
              }}
            />
          ) : null
        }
      />
      <BottomNavBar navigation={navigation} onHeightChange={setBarHeight} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12, padding: 16, paddingTop: 8 },
});
