import { IconButton } from './IconButton';
import { ZEZ_COLORS } from './theme';

interface Props {
  /** What screen readers say. */
  label: string;
  onPress: () => void;
}

export const CloseButton = (props: Props) => (
  <IconButton icon="solar:close-circle-linear" color={ZEZ_COLORS.muted} {...props} />
);
