/*
 * Draws one possible answer of a combo as a card with a picture and a name, sized so that two or
 * three fit beside each other. Whether it is chosen comes from the parent, which also handles the
 * press.
 */
import { StyleSheet, View } from 'react-native';

import type { MenuComboChoice } from '@/core/records/menuItem';
import { useLocale } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { circle, config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';
import { useFrameSize } from '@/platform/useFrameSize';

import { SmartProductImage } from '../pictures/SmartProductImage';

interface Props {
  choice: MenuComboChoice;
  chosen: boolean;
  onPress: () => void;
}

export function ComboChoiceCard({ choice, chosen, onPress }: Props) {
  const { locale } = useLocale();
  const { width: room } = useFrameSize();
  // A third column appears from a width of 430 on.
  const columns = room >= 430 ? 3 : 2;
  // Takes 32 for the sides and 10 for each gap off the width, then divides the rest. At 390 that
  // is (390 - 32 - 10) / 2 = 174; at 430 it is (430 - 32 - 20) / 3 = 126. The 10 must match the
  // gap of the row in ComboWizard. Rounding down matters: cards a fraction too wide would push the
  // last one onto the next line.
  const width = Math.floor((room - 32 - 10 * (columns - 1)) / columns);
  return (
    <Touchable
      role="radio"
      aria-checked={chosen}
      onPress={onPress}
      style={[styles.card, { width }, chosen && styles.chosen]}
    >
      <View style={{ height: Math.round(width / 1.25) }}>
        <SmartProductImage uri={choice.image} />
        {chosen ? (
          <View style={styles.mark}>
            <Icon icon="material-symbols:check-rounded" width={20} color={ZEZ_COLORS.card} />
          </View>
        ) : null}
      </View>
      <Text
        anyLanguage
        size={14}
        weight="semiBold"
        color={chosen ? ZEZ_COLORS.purple : ZEZ_COLORS.text}
        numberOfLines={2}
        style={styles.name}
      >
        {choice.label[locale]}
      </Text>
    </Touchable>
  );
}

/**
 * The border is 2 wide whether chosen or not, so choosing changes its colour without moving the
 * content.
 */
const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    borderRadius: config.radius.medium,
    borderWidth: 2,
    borderColor: ZEZ_COLORS.border,
    backgroundColor: ZEZ_COLORS.card,
  },
  chosen: { borderColor: ZEZ_COLORS.purple, backgroundColor: ZEZ_COLORS.softPurple },
  mark: {
    position: 'absolute',
    top: 8,
    end: 8,
    ...circle(30),
    borderWidth: 2,
    borderColor: ZEZ_COLORS.card,
    backgroundColor: ZEZ_COLORS.purple,
  },
  name: { paddingHorizontal: 10, paddingVertical: 8 },
});
