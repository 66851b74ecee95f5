import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import type { Business } from '@/core/records/business';
import { useUserKey } from '@/core/session/userKey';
import { useText } from '@/i18n/LocaleProvider';
import { Ionicons } from '@/kit/Icon';
import { Spinner } from '@/kit/Spinner';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';
import { showToast } from '@/platform/toast';

import { isFavorite, useFollowingStore } from './useFollowingStore';

interface Props {
  business: Business;
  size?: number;
  activeColor?: string;
  inactiveColor?: string;
  spinnerColor?: string;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Saves a business, or gives it up. A guest is asked to sign in. */
export function FavoriteHeartButton({
  business,
  size = 19,
  activeColor = ZEZ_COLORS.danger,
  inactiveColor = config.colors.slateInk,
  spinnerColor = ZEZ_COLORS.purple,
  disabled,
  style,
}: Props) {
  const text = useText();
  const navigation = useNavigation();
  const userKey = useUserKey();
  const id = (business.id ?? business.business_id) as Business['id'];
  const saved = useFollowingStore((store) => id !== undefined && isFavorite(store, id));
  const toggleFavorite = useFollowingStore((store) => store.toggleFavorite);
  const [busy, setBusy] = useState(false);

  async function press() {
    if (id === undefined) return;
    if (!userKey) {
      showToast({ kind: 'info', title: text('favorites.loginRequired') });
      return navigation.navigate('Auth');
    }
    setBusy(true);
    const done = await toggleFavorite({ ...business, id });
    setBusy(false);
    showToast({
      kind: done ? 'success' : 'error',
      title: text(
        done ? (saved ? 'favorites.removed' : 'favorites.added') : 'favorites.updateError',
      ),
    });
  }

  return (
    <Touchable
      label={text('favorites.title')}
      aria-pressed={saved}
      disabled={disabled || busy}
      onPress={press}
      hitSlop={8}
      style={[styles.button, { minWidth: size, minHeight: size }, style]}
    >
      {busy ? (
        <Spinner color={spinnerColor} />
      ) : (
        <Ionicons
          name={saved ? 'heart' : 'heart-outline'}
          size={size}
          color={saved ? activeColor : inactiveColor}
        />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center' },
});
