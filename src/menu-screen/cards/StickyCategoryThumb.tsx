/*
 * Picks what stands for a category and falls back step by step. Each picture that fails to load is
 * remembered, which draws the tile again with the next address; once none is left, the icon, the
 * initial or a folder takes its place. Only the last two show by their colours that the category
 * is active.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { stripEmoji } from '@/catalogue/items/itemNames';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { ZEZ_COLORS } from '@/kit/theme';
import { FadingPicture } from '@/platform/FadingPicture';

interface Props {
  imageUris?: readonly string[];
  /** An emoji. */
  icon: string;
  label: string;
  active: boolean;
}

/** A category's picture: the first that can be loaded, else its emoji, else its initial. */
export function StickyCategoryThumb({ imageUris = [], icon, label, active }: Props) {
  const [failed, setFailed] = useState<readonly string[]>([]);
  // Empty addresses are passed over, and one that failed is not tried again, even if the list
  // holds it twice.
  const uri = imageUris.find((each) => each && !failed.includes(each));
  // Spreading splits by whole characters, so a letter made of two code units isn't torn apart.
  const initial = [...stripEmoji(label)][0]?.toUpperCase();
  const color = active ? ZEZ_COLORS.card : ZEZ_COLORS.purple;
  if (uri) {
    return (
      <View style={styles.tile}>
        <FadingPicture
          source={uri}
          fit="cover"
          fade={150}
          onError={() => setFailed([...failed, uri])}
        />
      </View>
    );
  }
  // Length counts code units, not signs: a simple emoji has 2, while a longer text goes on to the
  // initial.
  if (icon && icon.length <= 4) {
    return (
      <View style={styles.tile}>
        <Text size={34}>{icon}</Text>
      </View>
    );
  }
  return (
    <View style={[styles.tile, active && styles.active]}>
      {initial ? (
        <Text anyLanguage size={26} weight="bold" color={color}>
          {initial}
        </Text>
      ) : (
        <Icon icon="solar:folder-with-files-bold" width={28} color={color} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  tile: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: ZEZ_COLORS.softPurple,
  },
  active: { backgroundColor: ZEZ_COLORS.purple },
});
