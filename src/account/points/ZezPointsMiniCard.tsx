/*
 * Draws the points card, which has three places to press: the pill shares the invitation code,
 * while the link and the rest of the card open the wallet. Its colours, icon and inks all come
 * from the `tierInfo` of the shared points context. `SharePill` gets its code and colours as props
 * and handles its press itself, apart from the card's.
 */
import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { ForwardArrow } from '@/kit/Arrows';
import { Gradient } from '@/kit/Gradient';
import { Icon } from '@/kit/Icon';
import { useLanguage } from '@/kit/language';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { config } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';
import { useMeantPress } from '@/kit/useMeantPress';
import { settings } from '@/platform/settings';
import { shareText } from '@/platform/share';

import { formatPoints } from './formatPoints';
import { WhenKnown } from './WhenKnown';
import { useZezPoints } from './ZezPointsProvider';

/** The balance, the invited friends and the code to invite more. A press opens the wallet. */
export function ZezPointsMiniCard() {
  // Before a balance arrives, `points` is 0 and `tier` is basic. The number and the tier's name
  // must therefore wait for `balance`; only the colours and the icon of basic show in the
  // meantime.
  const { balance, points, tier, tierInfo, referralCode, referralCount, REFERRAL_BONUS } =
    useZezPoints();
  const navigation = useNavigation();
  const { direction } = useLanguage();
  const text = useText();
  const { gradient, icon, ink, pane } = tierInfo;
  // Shared by the card and the link, so both lead to the same place. The link is what a screen
  // reader can press, as the card itself isn't accessible.
  const openWallet = () => navigation.navigate('Wallet');
  const pressCard = useMeantPress(openWallet);

  // The innermost pressable takes a touch, so a press on the pill or the link doesn't also run
  // `pressCard`. The placeholder's height of 48 makes the dash 48 / 1.5 = 32 in size, like the
  // number that it replaces.
  return (
    <View style={styles.margin}>
      {/* To a screen reader the card is text with two buttons: a button can't hold another. */}
      <Pressable accessible={false} tabIndex={-1} onPress={pressCard} style={styles.shadow}>
        <Gradient colors={gradient} style={styles.card}>
          <Row align="flex-start" gap={12} style={styles.figures}>
            <View style={styles.balance}>
              <Row gap={6}>
                <Icon icon={icon} width={20} color={ink} />
                <Text size={13} weight="semiBold" color={ink}>
                  {/* In Arabic and Kurdish, "silver" would follow "points" and change its form. */}
                  {balance === 'known'
                    ? `${text(`wallet.${tier}`)}${direction === 'rtl' ? ' · ' : ' '}`
                    : null}
                  {text('wallet.points')}
                </Text>
              </Row>
              <WhenKnown width={120} height={48} ink={ink}>
                <Text latin size={32} weight="bold" color={ink}>
                  {formatPoints(points)}
                </Text>
              </WhenKnown>
            </View>
            <View style={styles.friends}>
              <Row gap={6}>
                <Icon icon="solar:users-group-two-rounded-linear" width={18} color={ink} />
                <Text size={12} color={ink}>
                  {referralCount}{' '}
                  {text('wallet.friendsInvited', undefined, { count: referralCount })}
                </Text>
              </Row>
              <SharePill code={referralCode} ink={ink} pane={pane} />
            </View>
          </Row>
          <Row gap={12} justify="space-between" style={styles.foot}>
            <Text size={12} color={ink} style={styles.reward}>
              🎁{' '}
              {text('wallet.referralReward', undefined, { points: formatPoints(REFERRAL_BONUS) })}
            </Text>
            <Touchable onPress={openWallet} hitSlop={12} style={styles.link}>
              <Text size={12} weight="semiBold" color={ink}>
                {text('wallet.viewWallet')}
              </Text>
              <ForwardArrow long width={16} color={ink} />
            </Touchable>
          </Row>
        </Gradient>
      </Pressable>
    </View>
  );
}

/** Without a code there is nothing to share; the press still doesn't fall through to the card. */
function SharePill({ code, ink, pane }: { code: string; ink: string; pane: string }) {
  const text = useText();
  // The provider gives an empty string when there is no code, so this needs `||`: `??` would let
  // the empty string through and leave the pill blank.
  const shown = code || 'ZEZ-XXXX';
  // The address is joined directly to the translated message, so each translation has to end with
  // whatever should separate the two.
  const share = useMeantPress(() => {
    if (!code) return;
    shareText(`${text('wallet.shareMessage', undefined, { code })}${settings.webSite}/app`);
  });
  // `aria-disabled` only tells assistive technology that the pill is off. The `disabled` prop
  // would make the pill refuse the touch, and the card behind would take it and open the wallet.
  // Without a code the pill also doesn't dim, as nothing happens.
  return (
    <Pressable
      role="button"
      accessibilityLabel={`${text('wallet.invite')} ${shown}`}
      aria-disabled={!code}
      onPress={share}
      hitSlop={8}
      style={({ pressed }) => [
        styles.pill,
        { backgroundColor: pane },
        pressed && !!code && styles.pressed,
      ]}
    >
      <Icon icon="solar:share-linear" width={16} color={ink} />
      <Text latin size={13} weight="semiBold" color={ink}>
        {shown}
      </Text>
    </Pressable>
  );
}

/**
 * With a `hitSlop` of 8 above and below, the pill's minimum height of 32 becomes a touch area of
 * 48. `friends` grows and aligns to the end, so it keeps to the far side even when it wraps to its
 * own line. `flex: 1` lets a long `reward` wrap instead of pushing the link out of the card.
 */
const styles = StyleSheet.create({
  margin: { paddingHorizontal: 16 },
  shadow: { borderRadius: config.radius.large, ...config.shadow.raised },
  card: { borderRadius: config.radius.large, padding: 16, gap: 12 },
  // A long balance, or large type, takes a line of its own.
  figures: { flexWrap: 'wrap' },
  balance: { alignItems: 'flex-start' },
  friends: { flexGrow: 1, alignItems: 'flex-end', gap: 8 },
  pill: {
    ...config.row,
    gap: 6,
    minHeight: 32,
    paddingHorizontal: 12,
    borderRadius: config.radius.round,
  },
  pressed: { opacity: 0.7 },
  foot: { borderTopWidth: 1, borderTopColor: config.colors.glassRim, paddingTop: 12 },
  reward: { flex: 1 },
  link: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
