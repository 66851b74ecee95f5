/*
 * Lays a bar over the top of the page, with the way back at its start and, above photos,
 * round-cornered buttons for following and sharing at its end. What it shows depends on two flags
 * of the caller: isScrolled brings the name and a solid ground, hasPhotos brings the buttons. The
 * follow and share states come from hooks that the caller runs, and each button shows a spinner
 * while its own work is under way.
 */
import { StyleSheet } from 'react-native';

import { BackButton } from '@/core/navigation/BackButton';
import { useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { Spinner } from '@/kit/Spinner';
import { Text } from '@/kit/Text';
import { config, square, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

import type { useFollow } from './useFollow';
import type { useShare } from './useShare';

/**
 * Exported so that what lies below or beside the bar can reckon with the same height as its style.
 */
export const BAR_HEIGHT = 60;

interface Props {
  name: string;
  /** Whether the head of the page has left the screen, and the bar tells whose page it is. */
  isScrolled: boolean;
  /** Without photos below it, the bar only leads back. */
  hasPhotos: boolean;
  follow: ReturnType<typeof useFollow>;
  share: ReturnType<typeof useShare>;
}

/** Stays at the top of a business's page, first above the photos and then above the rest. */
export function PageBar({ name, isScrolled, hasPhotos, follow, share }: Props) {
  // The name's place is kept with an empty text until the page is scrolled: its flex holds the
  // buttons at the end of the bar, so they don't jump when the name appears.
  const text = useText();
  return (
    <Row gap={12} style={[styles.bar, isScrolled && styles.scrolled]}>
      <BackButton />
      <Text anyLanguage preset="label" numberOfLines={1} style={{ flex: 1 }}>
        {isScrolled ? name : ''}
      </Text>
      {hasPhotos ? (
        <>
          <BarButton
            label={text(follow.isFollowing ? 'businessPage.unfollow' : 'businessPage.follow')}
            icon={follow.isFollowing ? 'solar:user-check-bold' : 'solar:user-plus-linear'}
            color={ZEZ_COLORS.purple}
            background={ZEZ_COLORS.card}
            busy={follow.isBusy}
            onPress={follow.toggleFollow}
          />
          <BarButton
            label={text('businessPage.shareBusiness')}
            icon="solar:share-line-duotone"
            color={ZEZ_COLORS.card}
            background={ZEZ_COLORS.purple}
            busy={share.isSharing}
            onPress={share.share}
          />
        </>
      ) : null}
    </Row>
  );
}

interface BarButtonProps {
  label: string;
  icon: string;
  color: string;
  background: string;
  /**
   * Swaps the icon for a spinner and disables the button, so a second press can't start the same
   * work again.
   */
  busy: boolean;
  onPress: () => void;
}

const BarButton = ({ label, icon, color, background, busy, onPress }: BarButtonProps) => (
  <Touchable
    label={label}
    aria-busy={busy}
    disabled={busy}
    hitSlop={6}
    onPress={onPress}
    style={[styles.button, { backgroundColor: background }]}
  >
    {busy ? <Spinner color={color} /> : <Icon icon={icon} width={18} color={color} />}
  </Touchable>
);

/**
 * The bar covers the full width above the photos. With box-none it takes no presses itself, so
 * those between its buttons reach what lies beneath.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    start: 0,
    end: 0,
    height: BAR_HEIGHT,
    paddingHorizontal: 16,
    pointerEvents: 'box-none',
  },
  scrolled: { backgroundColor: ZEZ_COLORS.card, ...config.shadow.soft },
  button: { ...square(36), borderRadius: config.radius.small, ...config.shadow.soft },
});
