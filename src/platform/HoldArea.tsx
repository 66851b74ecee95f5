import { View, type ViewProps } from 'react-native';

export interface HoldAreaProps extends ViewProps {
  /** For screen readers and keyboards, which can't hold. */
  onActivate: () => void;
}

/** A control that is held or dragged. It gets its touches by the props of a responder. */
export const HoldArea = ({ onActivate, ...rest }: HoldAreaProps) => (
  <View
    accessible
    accessibilityActions={[{ name: 'activate' }]}
    onAccessibilityAction={({ nativeEvent }) => {
      if (nativeEvent.actionName === 'activate') onActivate();
    }}
    {...rest}
  />
);
