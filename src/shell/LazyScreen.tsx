import { lazy, Suspense, type ComponentType } from 'react';
import { View } from 'react-native';

type Screen = ComponentType<object>;

/** A screen whose code is loaded when it is first drawn. An empty page stands in until then. */
export function lazyScreen(load: () => Promise<{ default: ComponentType }>) {
  const component = lazy(load) as Screen;
  return function Lazy(props: object) {
    return <LazyScreen component={component} {...props} />;
  };
}

export function LazyScreen({ component: Component, ...props }: { component: Screen }) {
  return (
    <Suspense fallback={<View style={{ flex: 1 }} />}>
      <Component {...props} />
    </Suspense>
  );
}
