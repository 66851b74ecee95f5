import { NavigationContainer, useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Text } from 'react-native';

import { Providers } from './Providers';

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

/** Draws something as the screen of a route. The other screens only say where the user got to. */
export async function showScreen(name: string, draw: () => ReactNode, params?: object) {
  render(
    <Providers>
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
    </Providers>,
  );
  await act(async () => undefined);
}

function Place() {
  const { name, params } = useRoute();
  return <Text>{`At ${name} ${JSON.stringify(params ?? {})}`}</Text>;
}
