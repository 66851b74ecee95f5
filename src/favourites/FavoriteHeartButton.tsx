/*
 * Draws a heart from the following store and turns a press into a change on the server. The store
 * decides whether to add or remove, shows the result at once and takes it back if it fails; the
 * button only adds the spinner and the toasts. Hearts of one business share that state, so they
 * fill, empty and wait together.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { useServerChange } from '@/core/api/useServerChange';
import type { Business } from '@/core/records/business';
import { useUserKey } from '@/core/session/userKey';
import { useText } from '@/i18n/LocaleProvider';
import { Ionicons } from '@/kit/Icon';
import { Spinner } from '@/kit/Spinner';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';
import { showToast } from '@/platform/toast';

import { getFavoriteBusinessId } from './favouriteBusiness';
import { isBeingSaved, isFavorite, useFollowingStore } from './useFollowingStore';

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
  // Both selectors give a boolean, so the heart redraws only when its own answer changes and not
  // with each change to the list.
  const saved = useFollowingStore((store) => isFavorite(store, business));
  const busy = useFollowingStore((store) => isBeingSaved(store, business));
  const toggleFavorite = useFollowingStore((store) => store.toggleFavorite);

  const id = getFavoriteBusinessId(business);
  // The business id is part of the name, which keeps the changes of different businesses apart.
  const { run } = useServerChange({
    of: ['favourite', String(id)],
    // What `run` was given, the state at the press, comes back here and in `onDone`. The store
    // works out the direction itself; the flag only picks the words. By the time of the answer
    // `saved` has already changed and would pick the wrong ones.
    send: (by, _wasSaved: boolean) => toggleFavorite(by, business),
    onDone(done, wasSaved) {
      if (done) {
        const title = text(wasSaved ? 'favorites.removed' : 'favorites.added');
        return showToast({ kind: 'success', title });
      }
      // The store gives false when the change came to nothing, and undefined when neither the
      // answer nor the list loaded after it could tell.
      const isOpen = done === undefined;
      const title = text(isOpen ? 'common.mayHaveArrived' : 'favorites.updateError');
      showToast({ kind: 'error', title });
    },
  });

  function press() {
    // Without an id there is nothing to send, so the press does nothing.
    if (!id) return;
    if (userKey) return run(saved);
    showToast({ kind: 'info', title: text('favorites.loginRequired') });
    navigation.navigate('Auth');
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
