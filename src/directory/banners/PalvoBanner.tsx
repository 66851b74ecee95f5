/*
 * Draws a card that is one large button: a press anywhere on it opens the menu screen of a single
 * business, whose id comes from the platform settings. It loads nothing and keeps no state. Its
 * words come from the translations, except for the name, which is put together from two pieces in
 * two colours. Those stand in a view that runs from left to right, as a right-to-left language
 * would otherwise swap them.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { ForwardArrow } from '@/kit/Arrows';
import { Gradient } from '@/kit/Gradient';
import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { config, square, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';
import { DirectedView } from '@/platform/DirectedView';
import { settings } from '@/platform/settings';

/** Leads to Palvo, the market. */
export function PalvoBanner() {
  const text = useText();
  // To the navigation the market is a business like others: it shares their route and differs by
  // its id alone. With 182 in the settings, the route gets `{ businessId: 182 }`.
  const navigation = useNavigation();
  return (
    <Touchable
      onPress={() => navigation.navigate('BusinessMenu', { businessId: settings.marketBusinessId })}
    >
      <Gradient colors={['#F7FFF9', '#EEF7FF']} style={styles.card}>
        <View style={styles.words}>
          <Text size={11} weight="semiBold" color={ZEZ_COLORS.deepPurple} style={styles.badge}>
            {text('palvo.badge')}
          </Text>
          {/* The name is written alike in every language. */}
          <DirectedView direction="ltr">
            <Row gap={2}>
              <Text latin size={25} weight="bold" color="#0F172A" style={styles.name}>
                Pal
              </Text>
              <Text latin size={25} weight="bold" color={ZEZ_COLORS.purple} style={styles.name}>
                vo
              </Text>
            </Row>
          </DirectedView>
          <Text size={12} color={config.colors.slateInk} numberOfLines={1}>
            {text('palvo.summary')}
          </Text>
          <Row gap={6} style={styles.button}>
            <Text size={13} weight="bold" color={ZEZ_COLORS.deepPurple}>
              {text('palvo.cta')}
            </Text>
            <ForwardArrow long width={16} color={ZEZ_COLORS.deepPurple} />
          </Row>
        </View>
        <View style={styles.frame}>
          <View style={styles.tile}>
            <Icon icon="solar:cart-large-2-bold" width={28} color={ZEZ_COLORS.purple} />
          </View>
        </View>
      </Gradient>
    </Touchable>
  );
}

/**
 * `words` takes the width that the frame of 78 leaves, and its `flex-start` keeps the badge and
 * the button as narrow as their own text instead of stretching them. The badge hides its overflow
 * so that its background is cut to the round corners. Heights are minimums where text stands
 * inside, so larger letters make the card grow.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: 124,
    ...config.row,
    gap: 12,
    padding: 16,
    borderRadius: config.radius.large,
    borderWidth: 1,
    borderColor: '#DDEFE6',
  },
  words: { flex: 1, alignItems: 'flex-start', gap: 4 },
  badge: {
    paddingHorizontal: 10,
    borderRadius: config.radius.round,
    overflow: 'hidden',
    backgroundColor: ZEZ_COLORS.softYellow,
  },
  name: { lineHeight: 30 },
  button: {
    marginTop: 4,
    minHeight: 32,
    paddingHorizontal: 14,
    borderRadius: config.radius.round,
    backgroundColor: ZEZ_COLORS.yellow,
  },
  frame: {
    ...square(78),
    borderRadius: config.radius.large,
    borderWidth: 1,
    borderColor: ZEZ_COLORS.purple,
  },
  tile: { ...square(52), borderRadius: config.radius.small, backgroundColor: ZEZ_COLORS.card },
});
