/*
 * Shows one business as a card: a picture with badges, the name, rating, place and categories, and
 * buttons to view, call and mark it as a favourite. BusinessCard passes the record through
 * readBusinessCard in the content language and hands the results to Badges and Words, which never
 * see the raw record. The picture with its words and the view button share one handler that opens
 * the detail page. The heart gets the record itself and lies over the picture as the card's last
 * child.
 */
import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Business } from '@/core/records/business';
import { FavoriteHeartButton } from '@/favourites/FavoriteHeartButton';
import { toContentLanguage } from '@/i18n/languages';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { Gradient } from '@/kit/Gradient';
import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';
import { openPhone } from '@/platform/links';

import { RetriedPicture } from '../pictures/RetriedPicture';
import { RatingAndPlace } from './RatingAndPlace';
import { readBusinessCard } from './readBusinessCard';

interface Props {
  /**
   * The whole record, as both the card's texts and the heart need it. The card is memoised, so a
   * changed business has to come as a new object to be drawn again.
   */
  business: Business;
  /** Two stand beside each other: there is no room for the province, or for words on the call button. */
  narrow?: boolean;
}

/** A business of the directory. It fills its parent's width, and leads to the business's page. */
export const BusinessCard = memo(function BusinessCard({ business, narrow = false }: Props) {
  // The hooks stand before the early return below, because React needs them to run in the same
  // order on every render.
  const text = useText();
  const navigation = useNavigation();
  const { locale } = useLocale();
  const { id } = business;
  // Without an id there is no page to open, so nothing is drawn; an id of 0 counts as none. In a
  // BusinessGrid the cell around the card still takes up its place.
  if (!id) return null;

  // What is used here by name is taken out, and the rest goes on as content. That is why Words
  // gets name and place separately. A narrow card shows the city in place of province and city,
  // but only if place isn't empty, so it names no place where a wide card names none.
  const { name, phone, city, place, ...content } = readBusinessCard(
    business,
    toContentLanguage(locale),
  );
  const open = () => navigation.navigate('BusinessDetail', { id });
  return (
    <View style={styles.card}>
      <Touchable onPress={open}>
        <RetriedPicture source={content.picture} icon="solar:shop-2-linear" style={styles.picture}>
          <Badges {...content} />
        </RetriedPicture>
        <Words name={name} place={narrow && place ? city : place} {...content} />
      </Touchable>
      <Row style={styles.buttons}>
        <Touchable onPress={open} style={[styles.button, styles.view]}>
          <Icon icon="solar:eye-linear" width={16} color={ZEZ_COLORS.deepPurple} />
          <Text size={13} weight="semiBold" color={ZEZ_COLORS.deepPurple} numberOfLines={1}>
            {text('common.view')}
          </Text>
        </Touchable>
        {phone ? (
          <Touchable
            label={text('home.contactForPrice')}
            // A device without a dialler has nothing to offer instead.
            onPress={() => void openPhone(phone).catch(() => undefined)}
            style={[styles.button, styles.call]}
          >
            <Icon icon="solar:phone-linear" width={16} color={ZEZ_COLORS.purple} />
            {narrow ? null : (
              <Text size={12} weight="semiBold" color={ZEZ_COLORS.purple}>
                {text('home.contactForPrice')}
              </Text>
            )}
          </Touchable>
        ) : null}
      </Row>
      {/* Beside the picture and not in it: a button can't hold another. */}
      <FavoriteHeartButton
        business={business}
        size={18}
        inactiveColor={ZEZ_COLORS.purple}
        style={styles.heart}
      />
    </View>
  );
});

/**
 * Derived from what readBusinessCard returns, so a field that is renamed or dropped there fails to
 * compile in Badges and Words.
 */
type Content = ReturnType<typeof readBusinessCard>;

/**
 * Lies in the top start corner of the picture, while the heart takes the end corner. A discount of
 * 0 counts as none and draws no badge.
 */
function Badges({ discount, paysSafely }: Pick<Content, 'discount' | 'paysSafely'>) {
  const text = useText();
  return (
    <View style={styles.badges}>
      {discount ? (
        <Gradient colors={['#B91C1C', '#DC2626']} style={styles.badge}>
          <Text latin size={12} weight="bold" color={ZEZ_COLORS.card}>
            {`${discount}%`}
          </Text>
        </Gradient>
      ) : null}
      {paysSafely ? (
        <View style={[styles.badge, { backgroundColor: ZEZ_COLORS.purple }]}>
          <Text size={10} weight="semiBold" color={ZEZ_COLORS.card} numberOfLines={1}>
            {text('home.safePayment')}
          </Text>
        </View>
      ) : null}
    </View>
  );
}

/**
 * The categories come already cut short, and furtherCategories counts those left out: of Food,
 * Grill and Pizza, two get a chip and a last chip says +1. The index serves as key, so two
 * categories of the same name don't clash.
 */
function Words({
  name,
  rating,
  place,
  categories,
  furtherCategories,
}: Pick<Content, 'name' | 'rating' | 'place' | 'categories' | 'furtherCategories'>) {
  const text = useText();
  return (
    <View style={styles.words}>
      <Text preset="label" weight="bold" numberOfLines={2}>
        {name}
      </Text>
      <RatingAndPlace rating={rating} place={place} />
      {categories.length ? (
        <View style={styles.chips}>
          {categories.map((category, i) => (
            <Chip key={i} text={category} />
          ))}
          {furtherCategories ? (
            <Chip text={text('home.moreServices', undefined, { count: `+${furtherCategories}` })} />
          ) : null}
        </View>
      ) : null}
    </View>
  );
}

const Chip = ({ text }: { text: string }) => (
  <Text size={11} color={ZEZ_COLORS.purple} numberOfLines={1} style={styles.chip}>
    {text}
  </Text>
);

/**
 * The numbers of the chips belong together: two rows of 21 and a gap of 4 make the maxHeight of
 * 46, so a third row is hidden completely. Whoever changes the height of a chip or the gap has to
 * change maxHeight too. The card hides its overflow so that the picture follows its rounded
 * corners. Badges and heart use start and end, not left and right, so that they swap sides in
 * right-to-left languages.
 */
const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    justifyContent: 'space-between',
    borderRadius: config.radius.large,
    ...config.framed,
    overflow: 'hidden',
  },
  picture: { width: '100%', aspectRatio: 16 / 9, maxHeight: 240 },
  badges: { position: 'absolute', top: 8, start: 8, gap: 4, alignItems: 'flex-start' },
  badge: { paddingHorizontal: 8, paddingVertical: 1, borderRadius: config.radius.round },
  heart: {
    position: 'absolute',
    top: 8,
    end: 8,
    width: 32,
    height: 32,
    borderRadius: 10,
    backgroundColor: ZEZ_COLORS.card,
  },
  words: { gap: 4, paddingHorizontal: 10, paddingTop: 10 },
  // Two lines at most; what doesn't fit there is left out.
  chips: {
    maxHeight: 46,
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 4,
    overflow: 'hidden',
  },
  chip: {
    maxWidth: '100%',
    height: 21,
    lineHeight: 20,
    paddingHorizontal: 8,
    borderRadius: config.radius.round,
    backgroundColor: ZEZ_COLORS.softPurple,
    overflow: 'hidden',
  },
  buttons: { padding: 10 },
  button: {
    minHeight: 44,
    minWidth: 44,
    ...config.row,
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 8,
    borderRadius: config.radius.small,
  },
  view: { flexGrow: 1, flexShrink: 1, backgroundColor: ZEZ_COLORS.yellow },
  call: { backgroundColor: config.colors.buttonSoft },
});
