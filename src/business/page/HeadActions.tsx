/*
 * Puts up to two buttons side by side: one to follow or unfollow the business, and one that leads
 * either to its management or to contacting it. The follow state comes in through follow, while
 * the session tells whether the visitor is a guest or the owner. The second button depends on
 * isOwner first, so an owner doesn't get the contact button even when onContact is given.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { normalizePositiveId } from '@/core/records/positiveId';
import { useAuth } from '@/core/session/AuthProvider';
import { useUserKey } from '@/core/session/userKey';
import { useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { Row } from '@/kit/Row';
import { ZEZ_COLORS } from '@/kit/theme';

import type { BusinessProfile } from '../record/businessProfile';
import { useSignInQuestion } from '../useSignInQuestion';
import type { useFollow } from './useFollow';

interface Props {
  business: BusinessProfile;
  /**
   * The caller runs the hook and hands its result in, so this row keeps no follow state of its
   * own.
   */
  follow: ReturnType<typeof useFollow>;
  /** Shows how to reach the business; nothing when there is no way. */
  onContact?: () => void;
}

/** What most people come to a page for. Its owner finds the way to the owner's panel here. */
export function HeadActions({ business, follow, onContact }: Props) {
  const text = useText();
  const navigation = useNavigation();
  // A guest still sees the contact button, but pressing it asks for a sign-in instead of calling
  // onContact.
  const isGuest = !useUserKey();
  const { user } = useAuth();
  const { sendToSignIn } = useSignInQuestion();
  // The first test keeps a business without a user_id from having an owner, whatever the other
  // side gives for a visitor without an id.
  const isOwner = !!business.user_id && business.user_id === normalizePositiveId(user?.id);
  const { isFollowing, isBusy, toggleFollow } = follow;
  return (
    <Row gap={12} align="stretch">
      {business.id ? (
        <Button
          kind={isFollowing ? 'soft' : 'primary'}
          icon={isFollowing ? 'solar:check-circle-bold' : 'solar:user-plus-bold'}
          text={text(isFollowing ? 'businessPage.unfollow' : 'businessPage.follow')}
          busy={isBusy}
          onPress={toggleFollow}
          style={[styles.button, isFollowing && styles.following]}
        />
      ) : null}
      {isOwner ? (
        <Button
          kind="accent"
          text={text('navigation.businessManagement')}
          onPress={() => navigation.navigate('BusinessManagement')}
          style={styles.button}
        />
      ) : onContact ? (
        <Button
          kind="accent"
          icon="solar:phone-linear"
          text={text('businessPage.contact')}
          onPress={() =>
            isGuest ? sendToSignIn('businessPage.loginRequiredToContact') : onContact()
          }
          style={styles.button}
        />
      ) : null}
    </Row>
  );
}

const styles = StyleSheet.create({
  button: { flex: 1, paddingHorizontal: 12 },
  following: { borderColor: ZEZ_COLORS.purple, backgroundColor: 'transparent' },
});
