import { Text } from './Text';
import { ZEZ_COLORS } from './theme';
import { Touchable } from './Touchable';

interface Props {
  text: string;
  onPress: () => void;
  color?: string;
}

/** A press on words alone, with room around them for a finger. */
export function TextLink({ text, onPress, color = ZEZ_COLORS.purple }: Props) {
  return (
    <Touchable onPress={onPress} style={{ minHeight: 44, justifyContent: 'center' }}>
      <Text size={14} weight="semiBold" color={color}>
        {text}
      </Text>
    </Touchable>
  );
}
