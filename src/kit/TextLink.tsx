import { StyleSheet } from 'react-native';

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

/** A press on words alone. They begin and end where their row does, with room around them for a finger. */
export function TextLink({ text, onPress, icon, busy, color = ZEZ_COLORS.purple }: Props) {
  return (
    <Touchable onPress={onPress} disabled={busy} aria-busy={busy} style={styles.link}>
      <Row>
        {busy ? <Spinner color={color} /> : icon && <Icon icon={icon} width={18} color={color} />}
        <Text size={14} weight="semiBold" color={color}>
          {text}
        </Text>
      </Row>
    </Touchable>
  );
}

/** Reaches into what is around the words. */
const ROOM = 12;

const styles = StyleSheet.create({
  link: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: ROOM,
    marginHorizontal: -ROOM,
  },
});
