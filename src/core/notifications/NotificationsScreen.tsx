/*
 * Shows the signed-in user's inbox, with ways to reload it and to mark messages as read. Rows and
 * their state come from useInbox, and this screen keeps none of its own. A pressed row is marked
 * as read and then followed to the screen that its data points to.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ScreenHead } from '@/core/chrome/ScreenHead';
import { useAuth } from '@/core/session/AuthProvider';
import { SignInNotice } from '@/core/session/SignInNotice';
import { useText } from '@/i18n/LocaleProvider';
import { FailureNote } from '@/kit/FailureNote';
import { IconButton } from '@/kit/IconButton';
import { LoadFailure } from '@/kit/LoadFailure';
import { Notice } from '@/kit/Notice';
import { PullToRefresh, ReloadButton } from '@/kit/Refresh';
import { Screen } from '@/kit/Screen';
import { FlatList } from '@/kit/scrolling';

import { followTap } from './followTap';
import type { InboxNotification } from './inbox';
import { NotificationRow, NotificationRowSkeleton } from './NotificationRow';
import { findInboxTarget } from './tapTarget';
import { useInbox } from './useInbox';

export default function NotificationsScreen() {
  const text = useText();
  const { bottom } = useSafeAreaInsets();
  const { rows, isLoading, isError, isRefetching, reload, markRead, markAllRead } = useInbox();
  const { isGuest } = useAuth();
  // Counts only the rows at hand. At zero, the button that marks all as read disappears.
  const unread = rows.filter(({ read }) => !read).length;

  // A row is marked as read whether or not a target is found for it.
  function open(row: InboxNotification) {
    markRead(row.id);
    followTap(findInboxTarget(row));
  }

  // A failed load is told in one of two ways: as a note above the rows when there are some, or in
  // place of the list when there are none. For an empty list, guests are asked about first, so
  // they see the sign-in notice rather than a skeleton or an error. Rows without an id take their
  // position as key.
  return (
    <Screen>
      <ScreenHead title={text('notifications.title')} count={unread}>
        {unread ? (
          <IconButton
            icon="solar:check-read-linear"
            label={text('notifications.readAll')}
            onPress={markAllRead}
          />
        ) : null}
        <ReloadButton refreshing={isRefetching} onRefresh={reload} />
      </ScreenHead>
      <FlatList
        data={rows}
        keyExtractor={({ id }, index) => String(id || index)}
        renderItem={({ item }) => <NotificationRow row={item} onPress={open} />}
        refreshControl={<PullToRefresh refreshing={isRefetching} onRefresh={reload} />}
        contentContainerStyle={[styles.list, { paddingBottom: bottom + 16 }]}
        ListHeaderComponent={
          isError && rows.length ? (
            <FailureNote text={text('dashboard.partialErrorTitle')} onRetry={reload} />
          ) : null
        }
        ListEmptyComponent={
          isGuest ? (
            <SignInNotice />
          ) : isLoading ? (
            <View style={{ gap: 12 }}>
              {[1, 2, 3, 4, 5, 6].map((row) => (
                <NotificationRowSkeleton key={row} />
              ))}
            </View>
          ) : isError ? (
            <LoadFailure title={text('dashboard.partialErrorTitle')} onRetry={reload} />
          ) : (
            <Notice icon="solar:bell-off-linear" title={text('notifications.empty')} />
          )
        }
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12, paddingHorizontal: 16, paddingTop: 4 },
});
