import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { BannerSlider } from '@/directory/banners/BannerSlider';
import { getCategoryIconUri } from '@/directory/pictures/pictures';
import { useReveal } from '@/directory/pictures/useReveal';
import { HomeStories } from '@/directory/stories/HomeStories';
import { useText } from '@/i18n/LocaleProvider';
import { Backstage } from '@/kit/Backstage';
import { FailureNote } from '@/kit/FailureNote';

import { CategoryStage } from './CategoryStage';
import { HomeZezPointsCard } from './HomeZezPointsCard';
import { NearbyBusinesses } from './NearbyBusinesses';
import { MenusRails } from './rails/MenusRails';
import { useRailCards } from './rails/useRailCards';
import { useMenusData } from './useMenusData';

/** How many categories are seen before the page is scrolled, and how many cards of a rail. */
const FIRST_CATEGORIES = 10;
const FIRST_CARDS = 5;

interface Props {
  /** Opens the choice of the city. */
  onChooseCity: () => void;
  /** Tells how far below the top of the page the city's businesses stand. */
  onBusinessesMove: (y: number) => void;
}

/** The page, from the stories down. */
export function MenusHeaderContent({ onChooseCity, onBusinessesMove }: Props) {
  const text = useText();
  const data = useMenusData();
  const { hero, chips, ready } = data;
  const icons = [...hero, ...chips]
    .slice(0, FIRST_CATEGORIES)
    .flatMap((category) => getCategoryIconUri(category) ?? []);
  const rails = useRailCards();
  const photos = Object.values(rails).flatMap(
    (cards) => cards?.slice(0, FIRST_CARDS).flatMap(({ image }) => image ?? []) ?? [],
  );
  const revealed = useReveal(ready, [...icons, ...photos]);
  const stageAt = useRef(0);
  return (
    <View style={[styles.page, styles.top]}>
      <HomeStories />
      <BannerSlider slides={data.slides} autoplayDelay={3000} />
      {data.failed ? (
        <View style={styles.note}>
          <FailureNote text={text('errors.networkError')} onRetry={data.retry} />
        </View>
      ) : null}
      <View onLayout={({ nativeEvent: { layout } }) => (stageAt.current = layout.y)}>
        <CategoryStage {...data} revealed={revealed}>
          <View
            onLayout={({ nativeEvent: { layout } }) => onBusinessesMove(stageAt.current + layout.y)}
          >
            <NearbyBusinesses {...data} onChooseCity={onChooseCity} />
          </View>
        </CategoryStage>
      </View>
      {/* It has its place before it is seen, so that nothing jumps. */}
      <Backstage hidden={!revealed} style={styles.page}>
        <HomeZezPointsCard />
        <MenusRails {...rails} />
      </Backstage>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16 },
  top: { paddingTop: 12 },
  note: { paddingHorizontal: 16 },
});
