/*
 * Lays out a whole screen of saved businesses: a head with title and subtitle, a scrolling list,
 * and the bottom navigation bar. The caller brings the businesses, draws each card, and decides
 * what stands above the cards or in their place. NothingSaved is a notice that can fill that
 * place; its button opens the businesses tab.
 */
import { useNavigation } from '@react-navigation/native';
import { useState, type ReactElement } from 'react';
import { StyleSheet } from 'react-native';

import BottomNavBar from '@/core/chrome/BottomNavBar';
import { ScreenHead } from '@/core/chrome/ScreenHead';
import { openTab } from '@/core/navigation/openTab';
import type { Business } from '@/core/records/business';
import { useText } from '@/i18n/LocaleProvider';
import { Notice } from '@/kit/Notice';
import { Screen } from '@/kit/Screen';
import { FlatList } from '@/kit/scrolling';

interface Props<Saved> {
  icon: string;
  businesses: Saved[];
  renderCard: (business: Saved) => ReactElement;
  /** Above the cards. */
  header?: ReactElement | null;
  /** In their place, while there are none. */
  empty: ReactElement | null;
}

/** A screen of businesses that somebody has saved. */
export function SavedBusinesses<Saved extends Business>({
  icon,
  businesses,
  renderCard,
  header,
  empty,
}: Props<Saved>) {
  const text = useText();
  const navigation = useNavigation();
  // The bar reports its height here, and the list pads its end by that plus 16, so the last card
  // can be scrolled clear of the bar. A bar 60 high gives 76; before the first report it is 16.
  const [barHeight, setBarHeight] = useState(0);
  // A business without an id is keyed by its position in the list.
  return (
    <Screen>
      <ScreenHead
        icon={icon}
        title={text('favorites.title')}
        subtitle={text('favorites.description')}
      />
      <FlatList
        data={businesses}
        keyExtractor={({ id }, index) => String(id ?? index)}
        renderItem={({ item }) => renderCard(item)}
        windowSize={10}
        contentContainerStyle={[styles.list, { paddingBottom: barHeight + 16 }]}
        ListHeaderComponent={header}
        ListEmptyComponent={empty}
      />
      <BottomNavBar navigation={navigation} onHeightChange={setBarHeight} />
    </Screen>
  );
}

/** Says how businesses get onto the screen. */
export function NothingSaved({ icon }: { icon: string }) {
  const text = useText();
  const navigation = useNavigation();
  return (
    <Notice
      icon={icon}
      title={text('favorites.emptyTitle')}
      text={text('favorites.emptyMessage')}
      button={{
        text: text('favorites.browseBusinesses'),
        onPress: () => openTab(navigation, { screen: 'BusinessesTab' }),
      }}
    />
  );
}

const styles = StyleSheet.create({
  list: { gap: 12, padding: 16, paddingTop: 8 },
});
