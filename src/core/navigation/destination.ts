import type { RootParams, RouteName } from './routes';

/** A screen to open, with its parameters. */
export type Destination = {
  [Name in RouteName]: { name: Name; params?: RootParams[Name] };
}[RouteName];

/**
 * Navigates to a screen that is only known when it happens. The types of `navigate` can't follow a
 * name and its parameters through a union.
 */
export function openScreen(
  navigation: { navigate: unknown },
  { name, params }: Pick<Destination, 'name'> & { params?: object },
  options?: { pop?: boolean },
) {
  const navigate = navigation.navigate as (name: string, params?: object, options?: object) => void;
  navigate(name, params, options);
}
