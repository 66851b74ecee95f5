/*
 * Sets the page between the header and the bottom bar and holds the one state they share, whether
 * the city is being chosen. Both the header's chip and the page can open the choice; the page
 * alone ends it. Page is a prop, so this frame doesn't import its code, only its type.
 */
import { useNavigation } from '@react-navigation/native';
import { useState, type ComponentType } from 'react';

import BottomNavBar from '@/core/chrome/BottomNavBar';
import Header from '@/core/chrome/Header';
import { useCityChip } from '@/directory/cities/menusCity';
import { Screen } from '@/kit/Screen';

import type { MenusPageProps } from './MenusPage';

/** What there is to order in the customer's city. The page between the bars can come later. */
export function MenusScreen({ Page }: { Page: ComponentType<MenusPageProps> }) {
  const navigation = useNavigation();
  const [choosingCity, setChoosingCity] = useState(false);
  return (
    <Screen>
      <Header leftAction="addresses" {...useCityChip()} onCityPress={() => setChoosingCity(true)} />
      <Page
        choosingCity={choosingCity}
        onChooseCity={() => setChoosingCity(true)}
        onCityChosen={() => setChoosingCity(false)}
      />
      <BottomNavBar navigation={navigation} />
    </Screen>
  );
}
