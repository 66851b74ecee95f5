/*
 * Draws a strip of three tiles on a gradient, each with an icon, a title and a line of text, and
 * tells the caller which one was pressed. The tiles come from one constant table that holds
 * translation keys instead of words, so the words are looked up at each render and follow the
 * language.
 */
import { StyleSheet } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Gradient } from '@/kit/Gradient';
import { IconTile } from '@/kit/IconTile';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

/**
 * `as const` keeps each `key` a literal type. Without it they would widen to string, and a handler
 * could compare with a misspelt feature unnoticed.
 */
const FEATURES = [
  {
    key: 'digitalMenu',
    icon: 'solar:menu-dots-bold',
    color: ZEZ_COLORS.purple,
    title: 'home.bannerDigitalMenu',
    text: 'home.bannerDigitalMenuDesc',
  },
  {
    key: 'orderManagement',
    icon: 'solar:bag-check-bold',
    color: '#1F8A58',
    title: 'home.bannerOrderManagement',
    text: 'home.bannerOrderManagementDesc',
  },
  {
    key: 'analytics',
    icon: 'solar:chart-bold',
    color: '#2F78BF',
    title: 'home.bannerAnalytics',
    text: 'home.bannerAnalyticsDesc',
  },
] as const;

interface Props {
  /**
   * The type follows the table, so a fourth entry there widens it by itself. Without a handler a
   * press does nothing.
   */
  onPress?: (feature: (typeof FEATURES)[number]['key']) => void;
}

// No screen calls what follows yet.

/** What Ziruzi offers to business owners. */
export function FeatureBanner({ onPress }: Props) {
  const text = useText();
  return (
    <Gradient level colors={['#1E3A5F', ZEZ_COLORS.yellow]} style={styles.strip}>
      {FEATURES.map((feature) => (
        <Touchable key={feature.key} onPress={() => onPress?.(feature.key)} style={styles.feature}>
          <IconTile icon={feature.icon} color={ZEZ_COLORS.card} background={feature.color} />
          <Text size={12} weight="bold" align="center">
            {text(feature.title)}
          </Text>
          <Text size={11} align="center">
            {text(feature.text)}
          </Text>
        </Touchable>
      ))}
    </Gradient>
  );
}

/**
 * `flex: 1` gives the tiles equal widths, however long their texts are.
 */
const styles = StyleSheet.create({
  strip: { flexDirection: 'row', gap: 8, padding: 12, borderRadius: config.radius.large },
  feature: {
    flex: 1,
    alignItems: 'center',
    gap: 4,
    padding: 8,
    borderRadius: config.radius.medium,
    backgroundColor: 'rgba(255, 255, 255, 0.9)',
  },
});
