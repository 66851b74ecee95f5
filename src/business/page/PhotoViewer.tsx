import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { FullSheet } from '@/kit/FullSheet';
import { IconButton } from '@/kit/IconButton';
import { ZEZ_COLORS } from '@/kit/theme';

import { PhotoPager } from './PhotoPager';

const GROUND = '#141414';

interface Props<Item> {
  items: Item[];
  /** Which of them was tapped; null while the viewer is closed. */
  opened: number | null;
  onClose: () => void;
  /** What screen readers call each of them, with its number. */
  label: string;
  renderPage: (item: Item) => ReactElement;
}

/** Pictures on a dark ground, to turn over. */
export function PhotoViewer<Item>({ items, opened, onClose, label, renderPage }: Props<Item>) {
  const text = useText();
  return (
    <FullSheet
      open={opened !== null}
      onClose={onClose}
      label={label}
      background={GROUND}
      topColor={GROUND}
    >
      <View style={styles.head}>
        <IconButton
          icon="solar:close-circle-bold"
          label={text('common.close')}
          size={32}
          color={ZEZ_COLORS.card}
          onPress={onClose}
        />
      </View>
      <View style={styles.middle}>
        <PhotoPager
          items={items}
          initialIndex={opened ?? 0}
          renderPage={(item, index) => (
            <View role="group" aria-label={`${label} ${index + 1}`} tabIndex={0}>
              {renderPage(item)}
            </View>
          )}
        />
      </View>
    </FullSheet>
  );
}

const styles = StyleSheet.create({
  head: { alignItems: 'flex-end', padding: 12 },
  // The close button's room counts below as well, so that the picture stands in the middle.
  middle: { flex: 1, justifyContent: 'center', paddingBottom: 68 },
});
