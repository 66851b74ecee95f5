/*
 * Fills the place of the category grid with a loading card above a grid that is given no
 * categories.
 */
import { StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Card } from '@/kit/Card';
import { Icon } from '@/kit/Icon';
import { Spinner } from '@/kit/Spinner';
import { Text } from '@/kit/Text';
import { ZEZ_COLORS } from '@/kit/theme';

import { CategoriesGrid } from '../categories/CategoriesGrid';

/** Stands over the categories until they can show whole. */
export function HomeCardSectionLoading() {
  const text = useText();
  return (
    <View style={styles.cover}>
      <Card style={styles.panel}>
        <Icon icon="solar:shop-2-bold" width={40} color={ZEZ_COLORS.purple} />
        <Spinner size="large" />
        <Text weight="semiBold">{text('common.loading')}</Text>
      </Card>
      <CategoriesGrid />
    </View>
  );
}

/**
 * `absoluteFill` ties the cover to its parent's box, so it adds no height; what is taller is cut
 * off, and touches pass through.
 */
const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, gap: 16, overflow: 'hidden', pointerEvents: 'none' },
  panel: { height: 160, alignItems: 'center', justifyContent: 'center', gap: 12 },
});
