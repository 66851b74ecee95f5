import { RefreshControl, StyleSheet, type RefreshControlProps } from 'react-native';

import { pullsToRefresh } from '@/platform/pullsToRefresh';

import { Icon } from './Icon';
import { Spinner } from './Spinner';
import { ZEZ_COLORS } from './theme';
import { Touchable } from './Touchable';

/** For the `refreshControl` of a list or a scroll view. */
export function PullToRefresh(props: RefreshControlProps) {
  return <RefreshControl colors={[ZEZ_COLORS.purple]} tintColor={ZEZ_COLORS.purple} {...props} />;
}

interface ReloadButtonProps extends Pick<RefreshControlProps, 'refreshing' | 'onRefresh'> {
  label: string;
}

/** Goes with each PullToRefresh: where nothing can be pulled, it loads again at a press. */
export function ReloadButton({ label, refreshing, onRefresh }: ReloadButtonProps) {
  if (pullsToRefresh) return null;
  return (
    <Touchable
      label={label}
      aria-busy={refreshing}
      disabled={refreshing}
      onPress={onRefresh}
      style={styles.button}
    >
      {refreshing ? <Spinner /> : <Icon icon="solar:refresh-linear" color={ZEZ_COLORS.purple} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
