import { NavigationContainer, useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { notifyManager, QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, render } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Text } from 'react-native';

import { LocaleProvider } from '@/i18n/LocaleProvider';

const ROUTES = [
  'Main',
  'Auth',
  'Addresses',
  'Notifications',
  'MyOrders',
  'AIAssistant',
  'BusinessMenu',
];

const Stack = createNativeStackNavigator<Record<string, object | undefined>>();

// An answer shows at once, not a tick later.
notifyManager.setScheduler(queueMicrotask);

/** Their clocks would keep the test running for minutes. */
const clients: QueryClient[] = [];
afterAll(() => clients.forEach((client) => client.clear()));

/** Draws something as the screen of a route. The other screens only say where the user got to. */
export async function showScreen(name: string, draw: () => ReactNode, params?: object) {
  const client = new QueryClient({
    defaultOptions: { queries: { retry: false }, mutations: { networkMode: 'always' } },
  });
  clients.push(client);
  render(
    <QueryClientProvider client={client}>
      <LocaleProvider>
        <NavigationContainer>
          <Stack.Navigator initialRouteName={name}>
            <Stack.Screen name={name} initialParams={params}>
              {draw}
            </Stack.Screen>
            {ROUTES.filter((route) => route !== name).map((route) => (
              <Stack.Screen key={route} name={route} component={Place} />
            ))}
          </Stack.Navigator>
        </NavigationContainer>
      </LocaleProvider>
    </QueryClientProvider>,
  );
  await act(async () => undefined);
}

function Place() {
  const { name, params } = useRoute();
  return <Text>{`At ${name} ${JSON.stringify(params ?? {})}`}</Text>;
}
