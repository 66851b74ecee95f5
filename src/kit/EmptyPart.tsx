import { StyleSheet, View } from 'react-native';

import { Icon } from './Icon';
import { Text } from './Text';
import { config, ZEZ_COLORS } from './theme';

interface Props {
  icon: string;
  text: string;
  /** What to do next. */
  hint?: string;
}

/** Stands in a part of a screen that has nothing in it yet. A whole screen has a `Notice`. */
export const EmptyPart = ({ icon, text, hint }: Props) => (
  <View style={styles.part}>
    <Icon icon={icon} width={28} color={ZEZ_COLORS.muted} />
    <Text size={14} align="center" color={ZEZ_COLORS.muted}>
      {text}
    </Text>
    {hint ? (
      <Text preset="caption" align="center">
        {hint}
      </Text>
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  part: {
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 16,
    paddingVertical: 20,
    ...config.framed,
    borderRadius: config.radius.medium,
  },
});
