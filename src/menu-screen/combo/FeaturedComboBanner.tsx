/*
 * Draws a wide, coloured banner for one combo: name, description and picture above, price and a
 * call to open it below, and under these the time that matters now. The whole banner is one button
 * that hands the item to onPress; what looks like a button inside is only drawn. The timing is
 * worked out anew as time passes, while the rest follows from the item and the language.
 */
import { StyleSheet, View } from 'react-native';

import { getFeaturedComboTiming } from '@/catalogue/combos/featuredCombo';
import { getItemDescription } from '@/catalogue/items/itemDescription';
import { stripEmoji } from '@/catalogue/items/itemNames';
import { getItemPictures } from '@/catalogue/pictures/galleries';
import { serverNow } from '@/core/api/serverClock';
import { useTicking } from '@/core/navigation/useTicking';
import type { MenuItem } from '@/core/records/menuItem';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { type Currency, formatMoney } from '@/i18n/money';
import { ForwardArrow } from '@/kit/Arrows';
import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';
import { FadingPicture } from '@/platform/FadingPicture';
import { gradientGround } from '@/platform/gradientGround';

interface Props {
  item: MenuItem;
  currency: Currency;
  /**
   * Gets the item whether or not it can be ordered at the moment; the banner doesn't decide what
   * opens.
   */
  onPress: (item: MenuItem) => void;
}

/** A combo that is sold in certain hours only, with the time that is left or to wait. */
export function FeaturedComboBanner({ item, currency, onPress }: Props) {
  const { locale } = useLocale();
  const text = useText();
  // Asked anew each minute, by the server's clock and not the phone's, so a wrongly set phone
  // doesn't shift the hours. When there is nothing to tell, the line with the clock is left out.
  const timing = useTicking(60000, () => getFeaturedComboTiming(item, serverNow(), locale));
  const name = stripEmoji(item.name[locale]);
  // An item without a description simply loses that line, so the banner has no fixed height.
  const description = getItemDescription(item, locale);
  // Without a picture its frame is left out too, and the texts, which take all free width, spread
  // over the whole row.
  const picture = getItemPictures(item).card;
  return (
    <Touchable onPress={() => onPress(item)} style={styles.banner}>
      <Row gap={12} align="flex-start">
        <View style={styles.texts}>
          <Text size={12} weight="semiBold" color="#FFE98A" numberOfLines={1}>
            {text('combo.badge')}
          </Text>
          <Text anyLanguage size={20} weight="bold" color={ZEZ_COLORS.card} numberOfLines={2}>
            {name}
          </Text>
          {description ? (
            <Text anyLanguage size={12} color="#E9E2F8" numberOfLines={1}>
              {description}
            </Text>
          ) : null}
        </View>
        {picture ? (
          <View style={styles.picture}>
            <FadingPicture source={picture} fit="cover" fade={150} />
            <View style={styles.shade} />
          </View>
        ) : null}
      </Row>
      <View style={styles.foot}>
        <Row gap={6} justify="space-between" style={{ flexWrap: 'wrap' }}>
          <Text latin size={16} weight="bold" color={ZEZ_COLORS.card}>
            {formatMoney(item.final_price, currency)}
          </Text>
          <Row gap={6} style={styles.action}>
            <Text size={12} weight="bold" color={ZEZ_COLORS.deepPurple} numberOfLines={1}>
              {text('combo.openOffer')}
            </Text>
            <ForwardArrow long width={15} color={ZEZ_COLORS.deepPurple} />
          </Row>
        </Row>
        {/* Below both: beside the button, small phones would cut the time that is left. */}
        {timing ? (
          <Row gap={4} style={styles.timing}>
            <Icon icon="solar:clock-circle-bold" width={13} color={ZEZ_COLORS.card} />
            <Text size={11} weight="semiBold" color={ZEZ_COLORS.card} numberOfLines={1}>
              {timing}
            </Text>
          </Row>
        ) : null}
      </View>
    </Touchable>
  );
}

/**
 * In shade, top has to come after absoluteFill, which sets it to 0; in the other order the shade
 * would cover the whole picture. Inside its border the picture is 82 high, so the shade begins at
 * 41 and darkens from nothing to 0.55 at the bottom edge. The plain colour of the banner is the
 * middle one of its gradient.
 */
const styles = StyleSheet.create({
  banner: {
    gap: 14,
    padding: 16,
    borderRadius: config.radius.large,
    backgroundColor: '#5B4696',
    ...gradientGround('linear-gradient(135deg, #3D2C68, #5B4696 55%, #8567C9)'),
    ...config.shadow.soft,
  },
  texts: { flex: 1, gap: 2 },
  picture: {
    width: 84,
    height: 84,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: 'rgba(255, 255, 255, 0.4)',
    overflow: 'hidden',
  },
  shade: {
    ...StyleSheet.absoluteFill,
    top: '50%',
    ...gradientGround('linear-gradient(rgba(61, 44, 104, 0), rgba(61, 44, 104, 0.55))'),
  },
  foot: { gap: 4 },
  timing: {
    alignSelf: 'flex-start',
    paddingHorizontal: 7,
    paddingVertical: 3,
    borderRadius: config.radius.round,
    backgroundColor: 'rgba(27, 18, 53, 0.35)',
  },
  action: {
    minHeight: 36,
    paddingHorizontal: 12,
    borderRadius: config.radius.round,
    backgroundColor: ZEZ_COLORS.yellow,
  },
});
