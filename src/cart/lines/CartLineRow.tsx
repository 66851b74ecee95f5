/*
 * Draws one line of a cart with its picture, name, choices and amount, and a note when it can't be
 * had now. It keeps no quantity of its own: the stepper reports the wanted number, the row passes
 * the difference to `onStep`, and the new quantity comes back through `line`.
 */
import { StyleSheet, View } from 'react-native';

import { getMenuItemUnavailableText } from '@/catalogue/hours/availabilityTexts';
import { getMenuImageUri } from '@/catalogue/pictures/imageAddresses';
import { QuantityStepper } from '@/core/forms/QuantityStepper';
import type { MenuCartLine } from '@/core/records/cartLine';
import { useLocale } from '@/i18n/LocaleProvider';
import { Photo } from '@/kit/Photo';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';

import { LineChoices } from './LineChoices';
import { nameOfLine } from './lineTexts';

interface Props {
  line: MenuCartLine;
  /**
   * Ready to be shown; the row neither calculates nor formats it.
   */
  amount: string;
  /** One more, or one less; at the last one, the line goes. */
  onStep: (step: number) => void;
  /** The most that there can be of it. */
  max?: number;
  /** How many lines its name may take. */
  nameLines?: number;
  locked?: boolean;
}

/** A line of a cart that can be changed until it is locked. */
export function CartLineRow({ line, amount, onStep, max, nameLines = 1, locked }: Props) {
  const { locale } = useLocale();
  // A line without a quantity counts as one. The steps are measured from the same number, so going
  // from there to 2 gives a step of 1, and going to 0 gives -1.
  const quantity = line.qty ?? 1;
  return (
    <Row gap={12} align="flex-start" style={styles.line}>
      <Photo
        source={getMenuImageUri(line.image)}
        icon="solar:bag-4-linear"
        style={styles.picture}
      />
      <View style={styles.texts}>
        <Text anyLanguage weight="semiBold" numberOfLines={nameLines}>
          {nameOfLine(line, locale)}
        </Text>
        <LineChoices line={line} />
        {line.is_available_now === false ? (
          <Text size={13} color={ZEZ_COLORS.danger}>
            {getMenuItemUnavailableText(line, locale)}
          </Text>
        ) : null}
        <Row justify="space-between" style={styles.foot}>
          <Text latin weight="bold" color={ZEZ_COLORS.purple}>
            {amount}
          </Text>
          <QuantityStepper
            min={0}
            max={max}
            locked={locked}
            quantity={quantity}
            onChange={(wanted) => onStep(wanted - quantity)}
          />
        </Row>
      </View>
    </Row>
  );
}

/**
 * The texts are at least as high as the picture, 72, and the automatic margin pushes the amount
 * and the stepper to their bottom edge, even under a short name.
 */
const styles = StyleSheet.create({
  line: { paddingVertical: 12 },
  picture: { width: 72, height: 72, borderRadius: config.radius.medium },
  texts: { flex: 1, minHeight: 72 },
  foot: { marginTop: 'auto', flexWrap: 'wrap' },
});
