/*
 * Shows the customer's points on a card in the colours of their tier, and opens the wallet when
 * pressed anywhere. The card and the line about the next tier both read the same points hook, so
 * nothing is handed from one to the other. The state of the balance decides which parts appear,
 * and WhenKnown stands around those that need the number. At the foot, a typed line goes through
 * three phrases.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { formatPoints } from '@/account/points/formatPoints';
import { WhenKnown } from '@/account/points/WhenKnown';
import { useZezPoints } from '@/account/points/ZezPointsProvider';
import { useText } from '@/i18n/LocaleProvider';
import { ForwardArrow } from '@/kit/Arrows';
import { Gradient } from '@/kit/Gradient';
import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';
import { DirectedView } from '@/platform/DirectedView';

import { TypewriterText } from './TypewriterText';

/** The points balance, how far the next tier is, and what points are good for. */
export function HomeZezPointsCard() {
  const navigation = useNavigation();
  const text = useText();
  // The balance here is a state and not a number. The tier's name shows only when it is 'known',
  // and when it is 'missing' the part about the next tier is left out altogether. The colours are
  // read from tierInfo in every state, so it has to be there even before the points are.
  const { balance, points, tier, tierInfo } = useZezPoints();
  // Further down, two hex digits are added to ink to make it see-through, so it must be written as
  // #RRGGBB: 14 is 20 of 255, about 8%, and 33 is 51 of 255, which is 20%. A colour name or an
  // rgb() value would not survive this.
  const { gradient, icon, ink } = tierInfo;
  return (
    <Touchable onPress={() => navigation.navigate('Wallet')} style={styles.shadow}>
      <Gradient colors={gradient} style={styles.card}>
        <View role="img" accessibilityLabel={text('wallet.viewWallet')} style={styles.sign}>
          <Icon icon="solar:wallet-money-bold" width={130} color={`${ink}14`} />
        </View>
        <Row gap={10}>
          <Icon icon={icon} width={28} color={ink} />
          <View style={styles.words}>
            <Text size={12} weight="semiBold" color={ink} style={styles.tier}>
              {balance === 'known' ? `${text(`wallet.${tier}`)} · ` : null}
              {text('wallet.points')}
            </Text>
            <WhenKnown width={96} height={30} ink={ink}>
              <Text latin size={24} weight="bold" color={ink} style={styles.balance}>
                {formatPoints(points)}
              </Text>
            </WhenKnown>
          </View>
          <DirectedView direction="ltr">
            <Row gap={3} style={styles.cashback}>
              <Icon icon="solar:bolt-bold" width={14} color={ZEZ_COLORS.yellow} />
              <Text latin size={12} weight="bold" color={ZEZ_COLORS.card}>
                1%
              </Text>
            </Row>
          </DirectedView>
          <ForwardArrow color={ink} />
        </Row>
        {balance === 'missing' ? null : (
          <WhenKnown width={200} height={20} ink={ink}>
            <NextTier />
          </WhenKnown>
        )}
        <Row style={[styles.tagline, { borderTopColor: `${ink}33` }]}>
          <Icon icon="solar:tag-price-bold" width={16} color={ink} />
          <TypewriterText
            phrases={[
              text('wallet.homeCashbackPhrase1'),
              text('wallet.homeCashbackPhrase2'),
              text('wallet.homeCashbackPhrase3'),
            ]}
            size={12}
            color={ink}
            style={{ flex: 1 }}
          />
        </Row>
      </Gradient>
    </Touchable>
  );
}

/** How far the next tier is. */
function NextTier() {
  const text = useText();
  const { tierInfo, nextTierInfo, progress, pointsToNext } = useZezPoints();
  const { ink } = tierInfo;
  // On the highest tier there is nothing to count towards, so a sentence takes the place of the
  // bar.
  if (!nextTierInfo) {
    return (
      <Text size={12} weight="semiBold" color={ink}>
        {text('wallet.maxTier')}
      </Text>
    );
  }
  // Progress is a fraction that becomes a whole percentage from 4 to 100: 0.426 gives 43, 0 gives
  // 4, so that a bit of the bar is seen from the start, and 1.2 gives 100, so that it never
  // outgrows its track.
  const percent = Math.max(4, Math.min(100, Math.round(progress * 100)));
  return (
    <View style={{ gap: 4 }}>
      <View style={[styles.track, { backgroundColor: `${ink}33` }]}>
        <View style={[styles.fill, { width: `${percent}%`, backgroundColor: ink }]} />
      </View>
      <Text size={11} color={ink}>
        {formatPoints(pointsToNext)}{' '}
        {text('wallet.pointsToNext', undefined, { count: pointsToNext })}
      </Text>
    </View>
  );
}

/**
 * The shadow is on the touchable and not on the card, because on iOS the card's hidden overflow
 * would cut it off. Both need the same radius, or the shadow would not follow the corners.
 */
const styles = StyleSheet.create({
  shadow: {
    marginHorizontal: 16,
    borderRadius: config.radius.large,
    ...config.shadow.soft,
  },
  card: { gap: 12, padding: 16, borderRadius: config.radius.large, overflow: 'hidden' },
  sign: { position: 'absolute', top: -24, end: -24 },
  words: { flex: 1, alignItems: 'flex-start' },
  tier: { textTransform: 'capitalize', lineHeight: 16 },
  balance: { lineHeight: 30 },
  cashback: {
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: config.radius.round,
    backgroundColor: ZEZ_COLORS.deepPurple,
  },
  track: { height: 6, borderRadius: 3, overflow: 'hidden' },
  fill: { height: '100%', borderRadius: 3 },
  tagline: { paddingTop: 10, borderTopWidth: 1 },
});
