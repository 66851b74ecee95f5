/*
 * Draws a pressable tile with an icon above one line of text, which shares the width of its row
 * equally with the tiles beside it.
 */
import { StyleSheet } from 'react-native';

import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

interface Props {
  icon: string;
  color: string;
  text: string;
  /**
   * The tile doesn't look at the result, so an opening that can fail has to be caught in here.
   */
  onPress: () => void;
}

/** Leads out of the app, into another one. */
export const LinkTile = ({ icon, color, text, onPress }: Props) => (
  <Touchable onPress={onPress} style={styles.tile}>
    <Icon icon={icon} width={28} color={color} />
    <Text size={13} weight="medium" align="center" numberOfLines={1}>
      {text}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  tile: {
    flex: 1,
    minHeight: 80,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 4,
    borderRadius: config.radius.medium,
    backgroundColor: ZEZ_COLORS.softPurple,
  },
});
