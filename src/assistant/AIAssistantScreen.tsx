import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import BottomNavBar from '@/core/chrome/BottomNavBar';
import { useAuth } from '@/core/session/AuthProvider';
import { useUserKey } from '@/core/session/userKey';
import { useText } from '@/i18n/LocaleProvider';
import { LoadFailure } from '@/kit/LoadFailure';
import { Screen } from '@/kit/Screen';
import { Spinner } from '@/kit/Spinner';
import { useKeyboardHeight } from '@/platform/useKeyboardHeight';

import { Chat } from './Chat';
import { ChatHead } from './ChatHead';
import { AIAssistantLoginGate } from './home/AIAssistantLoginGate';

/** The chat with Dudu, who finds what the menus have and puts it into the cart. */
export default function AIAssistantScreen() {
  const text = useText();
  const navigation = useNavigation();
  const { loading, isGuest, refreshUser } = useAuth();
  const userKey = useUserKey();
  const { bottom } = useSafeAreaInsets();
  const keyboard = useKeyboardHeight();
  const [barHeight, setBarHeight] = useState(0);
  return (
    <Screen>
      {/* The keyboard covers the bar, and what stands above the one stands above the other. The bar
          fades what is behind it, which the text field isn't. */}
      <View style={{ flex: 1, zIndex: 11, marginBottom: keyboard ? keyboard + bottom : barHeight }}>
        {userKey ? (
          <Chat key={userKey} userKey={userKey} />
        ) : (
          <>
            <ChatHead />
            {loading ? (
              <View style={{ flex: 1, justifyContent: 'center' }}>
                <Spinner size="large" />
              </View>
            ) : isGuest ? (
              <AIAssistantLoginGate />
            ) : (
              // Who has signed in before needn't again, only a connection.
              <LoadFailure
                title={text('aiAssistant.errorMessage')}
                onRetry={() => refreshUser({ silent: true })}
              />
            )}
          </>
        )}
      </View>
      <BottomNavBar navigation={navigation} onHeightChange={setBarHeight} />
    </Screen>
  );
}
