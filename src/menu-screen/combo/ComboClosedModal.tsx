/*
 * Opens a sheet for a combo that was pressed outside its hours. The item decides whether the sheet
 * is open, while its contents are drawn from what useLastShown returns. Closed turns the item's
 * return time into an instant and chooses between a sentence with the hour and a general one;
 * Countdown then ticks by the server's clock until that instant.
 */
import { StyleSheet, View } from 'react-native';

import { formatBaghdadOfferTime, formatCountdownClock } from '@/catalogue/combos/featuredCombo';
import { getMenuItemUnavailableText } from '@/catalogue/hours/availabilityTexts';
import { stripEmoji } from '@/catalogue/items/itemNames';
import { getItemPictures } from '@/catalogue/pictures/galleries';
import { serverNow } from '@/core/api/serverClock';
import { useTicking } from '@/core/navigation/useTicking';
import { toInstant } from '@/core/records/instant';
import type { MenuItem } from '@/core/records/menuItem';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { Sheet } from '@/kit/Sheet';
import { Text } from '@/kit/Text';
import { TextLink } from '@/kit/TextLink';
import { circle, config, ZEZ_COLORS } from '@/kit/theme';
import { useLastShown } from '@/kit/useLastShown';
import { FadingPicture } from '@/platform/FadingPicture';

interface Props {
  /** As it was when it was pressed; null while there is nothing to say. */
  item: MenuItem | null;
  /**
   * Called by the sheet itself and by the link to the menu, which does nothing but close.
   */
  onClose: () => void;
}

/** Says when a combo is offered again, and counts down to it. */
export function ComboClosedModal({ item, onClose }: Props) {
  const { locale } = useLocale();
  // May still be empty before a first item has come, which is why the name is read with care and
  // Closed is drawn only when there is something to show.
  const shown = useLastShown(item);
  const name = stripEmoji(shown?.name[locale]);
  return (
    <Sheet open={!!item} onClose={onClose} label={name}>
      {shown ? <Closed item={shown} name={name} onClose={onClose} /> : null}
    </Sheet>
  );
}

function Closed({ item, name, onClose }: { item: MenuItem; name: string; onClose: () => void }) {
  const { locale } = useLocale();
  const text = useText();
  // Null when the record gives no usable time: then the general text about availability stands
  // here and there is no countdown.
  const opensAt = toInstant(item.available_again_at);
  const picture = getItemPictures(item).card;
  return (
    <View style={styles.content}>
      <View style={styles.circle}>
        {picture ? (
          <FadingPicture source={picture} fit="cover" fade={150} />
        ) : (
          <Icon icon="solar:clock-circle-bold" width={30} color={ZEZ_COLORS.purple} />
        )}
      </View>
      <Text anyLanguage preset="heading" align="center" numberOfLines={2}>
        {name}
      </Text>
      <Text align="center" color={ZEZ_COLORS.muted}>
        {opensAt === null
          ? getMenuItemUnavailableText(item, locale)
          : text('combo.closed', undefined, { time: formatBaghdadOfferTime(opensAt) })}
      </Text>
      {opensAt === null ? null : <Countdown until={opensAt} />}
      <TextLink text={text('combo.browseMenu')} onPress={onClose} />
    </View>
  );
}

/**
 * A component of its own, so that each second draws only the clock again and not the picture and
 * texts around it.
 */
function Countdown({ until }: { until: number }) {
  const text = useText();
  // Rounded down to whole seconds: 90 minutes before the time this is 5400, shown as 01:30:00.
  const seconds = useTicking(1000, () => Math.floor((until - serverNow()) / 1000));
  // Zero is still shown; from the first moment after the time the difference rounds down to -1 and
  // the clock goes away.
  if (seconds < 0) return null;
  return (
    <View role="timer" style={styles.countdown}>
      <Text size={11} weight="semiBold" color={ZEZ_COLORS.muted}>
        {text('combo.countdown')}
      </Text>
      <Text latin size={30} weight="bold" color={ZEZ_COLORS.purple} style={styles.digits}>
        {formatCountdownClock(seconds * 1000)}
      </Text>
    </View>
  );
}

/**
 * Digits of equal width keep the clock from trembling as it ticks.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 12, padding: 24 },
  circle: { ...circle(64), overflow: 'hidden', backgroundColor: ZEZ_COLORS.softPurple },
  countdown: {
    alignSelf: 'stretch',
    alignItems: 'center',
    paddingVertical: 12,
    borderRadius: config.radius.medium,
    backgroundColor: ZEZ_COLORS.softPurple,
  },
  digits: { fontVariant: ['tabular-nums'] },
});
