import { lazy, Suspense, type ComponentType } from 'react';
import { View } from 'react-native';

import { ScreenBoundary } from './ScreenBoundary';

/**
 * A screen, or the content of a sheet, whose code is loaded when it is first drawn. An empty page
 * stands in until then.
 */
export function lazyScreen<Props extends object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
): ComponentType<Props> {
  // React remembers a failure for good, so the next visit begins with a fresh one.
  const prepare = () => lazy(() => load().catch(startOver)) as ComponentType<Props>;
  let component = prepare();
  function startOver(error: unknown): never {
    component = prepare();
    throw error;
  }
  return function Lazy(props: Props) {
    return (
      <ScreenBoundary>{() => <LazyScreen component={component} props={props} />}</ScreenBoundary>
    );
  };
}

interface LazyScreenProps<Props> {
  component: ComponentType<Props>;
  props: Props;
}

function LazyScreen<Props extends object>({ component: Component, props }: LazyScreenProps<Props>) {
  return (
    <Suspense fallback={<View style={{ flex: 1 }} />}>
      <Component {...props} />
    </Suspense>
  );
}
