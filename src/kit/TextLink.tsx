import { Icon } from './Icon';
import { Row } from './Row';
import { Spinner } from './Spinner';
import { Text } from './Text';
import { ZEZ_COLORS } from './theme';
import { Touchable } from './Touchable';

interface Props {
  text: string;
  onPress: () => void;
  icon?: string;
  /** Shows a spinner; the link doesn't react meanwhile. */
  busy?: boolean;
  color?: string;
}

/** A press on words alone, with room around them for a finger. */
export function TextLink({ text, onPress, icon, busy, color = ZEZ_COLORS.purple }: Props) {
  return (
    <Touchable
      onPress={onPress}
      disabled={busy}
      aria-busy={busy}
      style={{ minWidth: 44, minHeight: 44, justifyContent: 'center' }}
    >
      <Row>
        {busy ? <Spinner color={color} /> : icon && <Icon icon={icon} width={18} color={color} />}
        <Text size={14} weight="semiBold" color={color}>
          {text}
        </Text>
      </Row>
    </Touchable>
  );
}
