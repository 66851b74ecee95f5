import type { ReactNode } from 'react';

export function NotificationProvider({ children }: { children: ReactNode }) {
  return children;
}

interface NotificationsValue {
  inboxUnreadCount: number;
  setInboxUnreadCount: (count: number) => void;
  refreshInboxUnreadCount: () => Promise<number>;
}

export function useNotifications(): Partial<NotificationsValue> {
  return {};
}
