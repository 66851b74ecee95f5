/** What any app with this navigation library costs at its start; `npm run bench` compares with it. */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { registerRootComponent } from 'expo';
import { Pressable, Text } from 'react-native';

const Stack = createNativeStackNavigator();
const Tabs = createBottomTabNavigator();

function Tab() {
  return (
    <Pressable role="button">
      <Text>Hello</Text>
    </Pressable>
  );
}

/**
 * The bar is drawn as nothing, but the tab navigator still mounts and does its work at the start.
 */
function Main() {
  return (
    <Tabs.Navigator tabBar={() => null} screenOptions={{ headerShown: false }}>
      <Tabs.Screen name="Tab" component={Tab} />
    </Tabs.Navigator>
  );
}

/**
 * Nested as container, stack, tabs and one tab, so both kinds of navigator are set up before the
 * word Hello can show. Neither draws a header.
 */
function App() {
  return (
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Main" component={Main} />
      </Stack.Navigator>
    </NavigationContainer>
  );
}

registerRootComponent(App);
