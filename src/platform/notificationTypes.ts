/** A message as the device shows it. */
export interface DeviceNotification {
  id: string;
  /** In milliseconds. Several messages can come under one id, one after the other. */
  sentAt: number;
  title: string;
  body: string;
  data: Record<string, unknown>;
}

/** What the user can silence one by one in the device's settings. */
export interface NotificationChannel {
  id: string;
  name: string;
  /** The highest kind lights up the screen. */
  importance: 'high' | 'max';
  /** Milliseconds of rest and of vibration, in turn. */
  vibration: number[];
  lightColor: string;
  /** Shows the text on a locked screen; otherwise the device decides. */
  publicOnLockScreen: boolean;
}

type Listener = (notification: DeviceNotification) => void;

export interface DeviceNotifications {
  /** False on an emulator, which gets no push messages. */
  readonly isPhysicalDevice: boolean;
  /** Shows messages that arrive while the app is open, too. */
  showWhileOpen(): void;
  /** Asks the user unless they have answered before; gives "granted" or what stands in the way. */
  askPermission(): Promise<string>;
  /** Whether messages are shown, without asking the user. */
  isAllowed(): Promise<boolean>;
  createChannel(channel: NotificationChannel): Promise<unknown>;
  /** The address of this device for push messages. */
  getPushToken(projectId: string): Promise<string>;
  /** Ends all push messages until a push token is asked for again. It takes a network. */
  stopPush(): Promise<void>;
  /** Both give the function that ends it. */
  onReceived(listener: Listener): () => void;
  onTapped(listener: Listener): () => void;
  /** Also the one that opened the app, before anybody listened. */
  lastTapped(): DeviceNotification | null;
  dismiss(id: string): Promise<void>;
  /** Takes away what is shown, and what waits to be. Never rejects. */
  clear(): Promise<unknown>;
  /** Shows a message after some seconds, or now; gives its id. */
  schedule(
    message: Pick<DeviceNotification, 'title' | 'body' | 'data'>,
    seconds: number,
    channelId?: string,
  ): Promise<string>;
  cancelScheduled(id: string): Promise<void>;
}
