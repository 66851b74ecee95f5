import { lazy, Suspense, type ComponentType } from 'react';
import { View } from 'react-native';

type Screen = ComponentType<object>;

/** A screen whose code is loaded when it is first drawn. An empty page stands in until then. */
export function lazyScreen(load: () => Promise<{ default: ComponentType }>) {
  // React remembers a failure for good, so the next visit begins with a fresh one.
  const prepare = () => lazy(() => load().catch(startOver)) as Screen;
  let component = prepare();
  function startOver(error: unknown): never {
    component = prepare();
    throw error;
  }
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
