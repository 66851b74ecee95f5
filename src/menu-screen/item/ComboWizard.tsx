/*
 * Leads through a combo one slot at a time. The steps say which slot is shown, the order holds its
 * slots and the answers given, and the sections supply the note about a missing answer. Pressing a
 * card hands the slot and the choice to the steps; the new answer then returns through the order
 * and marks the card. An optional slot can also be left with the button below, except the last
 * one.
 */
import { StyleSheet, View } from 'react-native';

import { groupMenuComboChoices } from '@/catalogue/combos/comboChoices';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { ForwardArrow } from '@/kit/Arrows';
import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

import { ChoiceSection } from './ChoiceSection';
import { ComboChoiceCard } from './ComboChoiceCard';
import { ComboProgress } from './ComboProgress';
import type { ComboSteps } from './useComboSteps';
import type { ItemOrder } from './useItemOrder';
import type { Sections } from './useSections';

interface Props {
  order: ItemOrder;
  steps: ComboSteps;
  sections: Sections;
}

/** The choices of a combo, a slot at a time. */
export function ComboWizard({ order, steps, sections }: Props) {
  const text = useText();
  const { locale } = useLocale();
  const { slots } = order.lists;
  const { step, moveTo, press } = steps;
  // Relies on the combo having slots and on step staying below their number; otherwise there is no
  // slot here and reading its choices throws.
  const slot = slots[step]!;
  // Holds the choice_item_id of the answer, not the choice itself. Without an answer it matches no
  // card.
  const chosen = order.choices.combo[slot.id];
  // The first question stays whole; later ones are long more often.
  const groups = step
    ? groupMenuComboChoices(slot.choices, locale)
    : [{ key: 'all', label: '', choices: slot.choices }];
  // The ref goes on the whole wizard rather than on the question, so the place it marks includes
  // the price note and the progress. The rest goes to ChoiceSection. The key is the same for all
  // slots, as only one of them is on the screen.
  const { ref, ...note } = sections.place('combo');
  // Progress is left out for a single slot, where there is nowhere to move to. The button at the
  // bottom needs an optional slot with another after it: of three optional slots, steps 0 and 1
  // have it and step 2 doesn't. A required slot has none, so from here it is left forwards only
  // through what press does. The button reads as skipping until the slot has an answer.
  return (
    <View ref={ref} style={styles.wizard}>
      <Row style={styles.fixedPrice}>
        <Icon icon="solar:tag-price-linear" width={18} color={ZEZ_COLORS.purple} />
        <Text size={13} style={{ flex: 1 }}>
          {text('menuPage.comboPriceStaysFixed')}
        </Text>
      </Row>
      {slots.length > 1 ? <ComboProgress order={order} steps={steps} /> : null}
      <ChoiceSection
        title={slot.label[locale]}
        hint={text(slot.required ? 'menuPage.chooseOne' : 'menuPage.optional')}
        required={slot.required}
        {...note}
      >
        {groups.map((group) => (
          <View key={group.key} style={styles.group}>
            {group.label ? (
              <Text preset="label" anyLanguage>
                {group.label}
              </Text>
            ) : null}
            <Row gap={10} align="stretch" style={{ flexWrap: 'wrap' }}>
              {group.choices.map((choice) => (
                <ComboChoiceCard
                  key={choice.choice_item_id}
                  choice={choice}
                  chosen={choice.choice_item_id === chosen}
                  onPress={() => press(slot, choice)}
                />
              ))}
            </Row>
          </View>
        ))}
      </ChoiceSection>
      {!slot.required && step < slots.length - 1 ? (
        <Touchable onPress={() => moveTo(step + 1)} style={styles.next}>
          <Text weight="semiBold" color={ZEZ_COLORS.purple}>
            {text(chosen ? 'combo.next' : 'combo.skip')}
          </Text>
          <ForwardArrow color={ZEZ_COLORS.purple} />
        </Touchable>
      ) : null}
    </View>
  );
}

/**
 * The cards' row has its gap of 10 inline, and ComboChoiceCard reckons with that number when it
 * works out its width; change both together.
 */
const styles = StyleSheet.create({
  wizard: { gap: 20 },
  fixedPrice: {
    paddingHorizontal: 12,
    paddingVertical: 10,
    borderRadius: config.radius.small,
    backgroundColor: ZEZ_COLORS.softPurple,
  },
  group: { gap: 10 },
  next: {
    minHeight: 48,
    ...config.row,
    justifyContent: 'center',
    gap: 6,
    borderRadius: config.radius.medium,
    backgroundColor: ZEZ_COLORS.softPurple,
  },
});
