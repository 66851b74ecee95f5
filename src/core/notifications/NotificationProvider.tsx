import {
  createContext,
  useContext,
  useEffect,
  useEffectEvent,
  useState,
  type ReactNode,
} from 'react';

import { useAuth } from '@/core/session/AuthProvider';
import { useUserKey } from '@/core/session/userKey';
import { useLocale } from '@/i18n/LocaleProvider';
import { onForeground } from '@/platform/appState';
import { deviceNotifications } from '@/platform/notifications';
import type { DeviceNotification } from '@/platform/notificationTypes';

import { dropGuestTap, followPushTap } from './followTap';
import {
  notifyBookingConfirmed,
  notifyBookingReminder,
  scheduleLocalNotification,
} from './localNotifications';
import { finishSignOuts, syncPushToken } from './pushRegistration';
import {
  addReceivedNotification,
  clearReceivedNotifications,
  markAllRead,
  markAsRead,
  useReceivedNotifications,
} from './receivedNotifications';
import { useInboxUnreadCount } from './useInboxUnreadCount';

/** The backend needs a moment until its count includes a message that it has just sent. */
const RECOUNT_DELAY_MS = 1500;

const actions = {
  markAsRead,
  markAllRead,
  scheduleLocalNotification,
  notifyBookingConfirmed,
  notifyBookingReminder,
};

type NotificationsValue = ReturnType<typeof useNotificationsValue>;

const NotificationsContext = createContext<Partial<NotificationsValue>>({});

/** Registers the device for the signed-in user's messages, and follows those that come. */
export function NotificationProvider({ children }: { children: ReactNode }) {
  return <NotificationsContext value={useNotificationsValue()}>{children}</NotificationsContext>;
}

/** Without its provider, nothing waits and nothing can be done. */
export const useNotifications = () => useContext(NotificationsContext);

function useNotificationsValue() {
  const { notifications } = useReceivedNotifications();
  const inbox = useInboxUnreadCount();
  const pushToken = usePushToken();
  useDeviceMessages(inbox.refreshInboxUnreadCount);
  useGuestTaps();
  // A reminder can also reach somebody who isn't signed in.
  useEffect(() => deviceNotifications.showWhileOpen(), []);

  return {
    pushToken,
    /** The last one that arrived. */
    notification: notifications[0] ?? null,
    notifications,
    unreadCount: notifications.filter(({ read }) => !read).length,
    ...inbox,
    ...actions,
  };
}

/** Keeps the device registered for whoever is signed in, in their language. */
function usePushToken() {
  const userKey = useUserKey();
  const { locale, localeReady } = useLocale();
  const [pushToken, setPushToken] = useState('');
  useEffect(() => {
    if (!localeReady) return;
    syncPushToken(userKey ? { userKey, language: locale, onPushToken: setPushToken } : null);
    return onForeground(finishSignOuts);
  }, [userKey, locale, localeReady]);
  return pushToken;
}

/** While somebody is signed in, takes in what arrives and follows what they tap. */
function useDeviceMessages(recount: () => void) {
  const userKey = useUserKey();
  const { localeReady } = useLocale();
  const onReceived = useEffectEvent((message: DeviceNotification) => {
    addReceivedNotification(message);
    setTimeout(recount, RECOUNT_DELAY_MS);
  });

  useEffect(() => {
    if (!userKey || !localeReady) return;
    const endReceiving = deviceNotifications.onReceived(onReceived);
    const endTaps = deviceNotifications.onTapped(followPushTap);
    const openedWith = deviceNotifications.lastTapped();
    if (openedWith) followPushTap(openedWith);
    return () => {
      endReceiving();
      endTaps();
      clearReceivedNotifications();
    };
  }, [userKey, localeReady]);
}

function useGuestTaps() {
  const { user, loading } = useAuth();
  const guest = !user && !loading;
  useEffect(() => {
    if (!guest) return;
    const openedWith = deviceNotifications.lastTapped();
    if (openedWith) dropGuestTap(openedWith);
    return deviceNotifications.onTapped(dropGuestTap);
  }, [guest]);
}
