/*
 * Lays out the home page's sections under one another. The businesses by category come in through
 * `found`, so they follow the search made further up, while the discounted ones run a query of
 * their own without a search. Both go through `useBusinessesByCategory`, so they share one cached
 * answer while nothing is searched for.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { ZezPointsMiniCard } from '@/account/points/ZezPointsMiniCard';
import { useText } from '@/i18n/LocaleProvider';
import { SectionHead } from '@/kit/SectionHead';

import { BusinessGrid } from '../businesses/BusinessGrid';
import { dedupeBusinessList, isDiscounted } from '../businesses/businessLists';
import { FAQAccordion } from '../faq/FAQAccordion';
import { listFirstQuestions } from '../faq/questions';
import { HomeBusinesses } from './HomeBusinesses';
import { RegisterBusinessCard } from './RegisterBusinessCard';
import { SectionIntro } from './SectionIntro';
import { useBusinessesByCategory, type BusinessesByCategory } from './useBusinessesByCategory';

/**
 * Cut off after duplicates and businesses without a discount are gone: of 12 discounted ones the
 * first 8 are shown, in the directory's order.
 */
const MOST_DISCOUNTED = 8;

/** The page below the categories. */
export function HomeSections({ found }: { found: BusinessesByCategory }) {
  const text = useText();
  const navigation = useNavigation();
  return (
    <View style={{ gap: 28 }}>
      <ZezPointsMiniCard />
      <HomeBusinesses {...found} />
      <RegisterBusinessCard />
      <DiscountedBusinesses />
      <View style={styles.questions}>
        <SectionHead
          title={text('home.faqTitle')}
          link={{ text: text('home.viewAll'), onPress: () => navigation.navigate('FAQ') }}
        />
        <FAQAccordion data={listFirstQuestions(text)} />
      </View>
    </View>
  );
}

/** Whatever is searched for, these come from the whole directory. */
function DiscountedBusinesses() {
  const text = useText();
  // An empty search gives the query key of the unfiltered directory, so typing in the search
  // leaves this list alone.
  const { rows } = useBusinessesByCategory({});
  // A business in two categories comes twice out of `flatMap`, and would fill two places in the
  // grid. While nothing has loaded, the list is empty.
  const businesses = dedupeBusinessList(
    (rows.data ?? []).flatMap(({ businesses }) => businesses),
  ).filter(isDiscounted);
  // Without a discounted business the heading goes too.
  if (!businesses.length) return null;
  return (
    <View style={{ gap: 16 }}>
      <SectionIntro
        badge={text('home.specialOffer')}
        icon="solar:star-fall-linear"
        title={text('home.discountedCenters')}
        subtitle={text('home.discountedCentersDesc')}
      />
      <BusinessGrid businesses={businesses.slice(0, MOST_DISCOUNTED)} />
    </View>
  );
}

const styles = StyleSheet.create({ questions: { gap: 12, paddingHorizontal: 16 } });
