/*
 * Draws the top of the business page as one row: the first gallery photo, the name above its
 * categories, and the follower count. Names are taken in the current locale. Each category is a
 * link that picks its own destination when pressed, depending on whether it has subcategories.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { openTab } from '@/core/navigation/openTab';
import { commaIn } from '@/i18n/comma';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { formatNumber } from '@/i18n/numbers';
import { Icon } from '@/kit/Icon';
import { Photo } from '@/kit/Photo';
import { Row } from '@/kit/Row';
import { ScrollRow } from '@/kit/ScrollRow';
import { Text } from '@/kit/Text';
import { circle, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

import type { BusinessProfile, CategoryLabel } from '../record/businessProfile';

/** Who it is, of which trade, and how many have it among their favourites. */
export function BusinessHead({ business }: { business: BusinessProfile }) {
  const text = useText();
  const { locale } = useLocale();
  const { gallery, cats, menu_link } = business;
  const name = business.name[locale];
  // The menu mark hangs on the photo, so a business without photos shows none even if it has a
  // menu link. The name shrinks by its length in the current locale: 28 letters keep the size of
  // the title preset, 29 drop to 18.
  return (
    <Row gap={12} align="flex-start">
      {gallery[0] ? (
        <View>
          <Photo source={gallery[0]} icon="solar:shop-2-linear" style={styles.avatar} />
          {menu_link ? (
            <View style={styles.menuMark}>
              <Icon icon="solar:document-text-bold" width={12} color={ZEZ_COLORS.deepPurple} />
            </View>
          ) : null}
        </View>
      ) : null}
      <View style={styles.words}>
        <Text
          anyLanguage
          preset="title"
          size={name.length > LONG_NAME ? 18 : undefined}
          role="heading"
        >
          {name}
        </Text>
        {cats.length ? (
          <ScrollRow gap={4} inset={0}>
            {cats.map((category, i) => (
              <CategoryLink key={i} category={category} isLast={i === cats.length - 1} />
            ))}
          </ScrollRow>
        ) : null}
      </View>
      <View style={styles.followers}>
        <Text latin size={17} weight="bold">
          {formatNumber(business.followers_count)}
        </Text>
        <Text preset="caption">{text('business.follow.followers')}</Text>
      </View>
    </Row>
  );
}

interface CategoryLinkProps {
  category: CategoryLabel;
  /**
   * The last name stands bare and the others end in the locale's comma, so three categories get
   * two commas.
   */
  isLast: boolean;
}

/** Leads to what lies below the category, or to all of its businesses. */
function CategoryLink({ category, isLast }: CategoryLinkProps) {
  const navigation = useNavigation();
  const { locale } = useLocale();
  const name = category.name[locale];

  function open() {
    const { id, slug } = category;
    // Without subcategories the businesses tab opens, filtered by id. With them the categories
    // screen opens by slug, and where the slug is empty the id takes its place as text: 12 becomes
    // "12".
    if (!category.has_subcategories) {
      return openTab(navigation, { screen: 'BusinessesTab', params: { categoryId: id } });
    }
    navigation.navigate('Categories', { categorySlug: slug || String(id), categoryName: name });
  }
  return (
    <Touchable onPress={open} hitSlop={10} style={styles.category}>
      <Text anyLanguage size={13} weight="medium" color={ZEZ_COLORS.purple}>
        {isLast ? name : name + commaIn(locale)}
      </Text>
    </Touchable>
  );
}

/**
 * The corner radius is half of this, which makes the photo a circle.
 */
const AVATAR = 60;

/** In letters. It would fill half of a small screen. */
const LONG_NAME = 28;

/**
 * The mark sits 2 beyond the photo's corner, and "end" puts it on the side where a line of text
 * ends, so it changes sides in right-to-left layouts. The words take the width that photo and
 * followers leave.
 */
const styles = StyleSheet.create({
  avatar: { width: AVATAR, height: AVATAR, borderRadius: AVATAR / 2 },
  menuMark: {
    position: 'absolute',
    end: -2,
    bottom: -2,
    ...circle(22),
    borderWidth: 1,
    borderColor: ZEZ_COLORS.card,
    backgroundColor: ZEZ_COLORS.yellow,
  },
  words: { flex: 1, gap: 2 },
  category: { minHeight: 24, justifyContent: 'center' },
  followers: { alignItems: 'center', paddingTop: 3 },
});
