import { RefreshControl, type RefreshControlProps } from 'react-native';

import { pullsToRefresh } from '@/platform/pullsToRefresh';

import { IconButton } from './IconButton';
import { useWords } from './language';
import { ZEZ_COLORS } from './theme';

/** For the `refreshControl` of a list or a scroll view. */
export function PullToRefresh(props: RefreshControlProps) {
  return <RefreshControl colors={[ZEZ_COLORS.purple]} tintColor={ZEZ_COLORS.purple} {...props} />;
}

interface ReloadButtonProps extends Pick<RefreshControlProps, 'refreshing' | 'onRefresh'> {
  label?: string;
}

/** Goes with each PullToRefresh: where nothing can be pulled, it loads again at a press. */
export function ReloadButton({ label, refreshing, onRefresh }: ReloadButtonProps) {
  const words = useWords();
  if (pullsToRefresh) return null;
  return (
    <IconButton
      icon="solar:refresh-linear"
      label={label ?? words.refresh}
      busy={refreshing}
      onPress={onRefresh}
    />
  );
}
