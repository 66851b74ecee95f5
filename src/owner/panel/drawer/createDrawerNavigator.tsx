/*
 * Builds a navigator on React Navigation's DrawerRouter and draws it with SlidingDrawer. The
 * router's state decides which screen is shown and whether the drawer is open; the callbacks of
 * SlidingDrawer only dispatch actions, and the result comes back through that state. Kept outside
 * it is the list of visited route keys, which decides what is mounted.
 */
import {
  createNavigatorFactory,
  DrawerActions,
  DrawerRouter,
  useNavigationBuilder,
  type DefaultNavigatorOptions,
  type DrawerActionHelpers,
  type DrawerNavigationState,
  type DrawerRouterOptions,
  type NavigationProp,
  type NavigatorTypeBagBase,
  type ParamListBase,
  type TypedNavigator,
} from '@react-navigation/native';
import { useState, type ComponentType } from 'react';
import { View } from 'react-native';

import { SlidingDrawer } from '@/kit/SlidingDrawer';

export interface DrawerContentProps {
  /** The name of the screen that is shown. */
  current: string;
  navigation: DrawerNavigation;
}

type DrawerNavigation = NavigationProp<ParamListBase> & DrawerActionHelpers<ParamListBase>;

/**
 * Screens of this navigator take no options.
 */
type Options = Record<string, never>;

type Props = DefaultNavigatorOptions<
  ParamListBase,
  string | undefined,
  DrawerNavigationState<ParamListBase>,
  Options,
  Record<string, never>,
  DrawerNavigation
> &
  DrawerRouterOptions & {
    /** What screen readers call the drawer. */
    label: string;
    Content: ComponentType<DrawerContentProps>;
  };

/**
 * Screens behind a drawer. Each is made when it is first shown, and stays. Back leads to the one
 * before: from the editor of a business to the list that it was chosen in.
 */
function DrawerNavigator({ label, Content, ...rest }: Props) {
  // The rest comes after backBehavior, so a caller that passes its own value overrides history.
  const { state, descriptors, navigation, NavigationContent } = useNavigationBuilder(DrawerRouter, {
    backBehavior: 'history',
    ...rest,
  });
  const current = state.routes[state.index]!;
  const [visited, setVisited] = useState<readonly string[]>([]);
  // Setting state while rendering makes React render this component again at once. The check ends
  // that, since the key is in the list the next time round.
  if (!visited.includes(current.key)) setVisited([...visited, current.key]);

  // DrawerRouter adds a drawer entry to the history when the drawer leaves its default status.
  // With the default of closed, finding one means that it is open.
  const open = state.history.some(({ type }) => type === 'drawer');
  return (
    <NavigationContent>
      <SlidingDrawer
        open={open}
        onOpen={() => navigation.dispatch(DrawerActions.openDrawer())}
        onClose={() => navigation.dispatch(DrawerActions.closeDrawer())}
        label={label}
        drawer={
          <Content current={current.name} navigation={navigation as unknown as DrawerNavigation} />
        }
      >
        {state.routes
          .filter(({ key }) => key === current.key || visited.includes(key))
          .map(({ key }) => (
            <View key={key} style={{ flex: 1, display: key === current.key ? 'flex' : 'none' }}>
              {descriptors[key]!.render()}
            </View>
          ))}
      </SlidingDrawer>
    </NavigationContent>
  );
}

interface TypeBag<Params extends ParamListBase> extends NavigatorTypeBagBase {
  ParamList: Params;
  State: DrawerNavigationState<Params>;
  ScreenOptions: Options;
  EventMap: Record<string, never>;
  Navigator: typeof DrawerNavigator;
}

/**
 * The factory knows nothing of Params. The cast ties the navigator to the caller's param list, so
 * that screen names and their params are checked.
 */
export const createDrawerNavigator = <Params extends ParamListBase>() =>
  createNavigatorFactory(DrawerNavigator)() as TypedNavigator<TypeBag<Params>>;
