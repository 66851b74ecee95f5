/*
 * Stacks the parts of a signed-in user's profile in one padded column, handing the user only to
 * the two parts that take it.
 */
import { StyleSheet, View } from 'react-native';

import { getUserKey } from '@/core/session/sessionCheck';
import type { SessionUser } from '@/core/session/sessionCheck';

import { AccountPages } from './AccountPages';
import { AccountSettings } from './AccountSettings';
import { BusinessTools } from './BusinessTools';
import { ProfileHeader } from './ProfileHeader';
import { WalletCard } from './WalletCard';

export function ProfileHub({ user }: { user: SessionUser }) {
  // The key ties the header to one user. Another user gets a new header, with its entrance played
  // again and no picture failure carried over.
  return (
    <View style={styles.page}>
      <ProfileHeader key={getUserKey(user)} user={user} />
      <WalletCard />
      <AccountPages />
      <BusinessTools user={user} />
      <AccountSettings />
    </View>
  );
}

const styles = StyleSheet.create({ page: { gap: 20, padding: 16 } });
