/*
 * Provides the controls laid over a story: touch zones that hold it or step away, a stepper within
 * one business, and a bar that leads to the menu. None of them keeps the position or the paused
 * state; they report through callbacks, and the caller passes the new values back. The zones
 * report a direction, the stepper an exact index. The stepper's place is worked out from the
 * height of the menu bar, so the two belong together.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { useLanguage } from '@/kit/language';
import { Text } from '@/kit/Text';
import { circle, config, square, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';
import { useMeantPress } from '@/kit/useMeantPress';
import { DirectedView } from '@/platform/DirectedView';
import { Picture } from '@/platform/Picture';

import type { Story, StoryGroup } from './stories';

/**
 * The least height of the menu bar, and the base of the stepper's distance from the bottom. Both
 * uses must change together, or the stepper could slide over the bar.
 */
const MENU_BAR_HEIGHT = 72;

/**
 * `onHold` gets true when a finger goes down and false when it lifts, for short taps too. `onStep`
 * carries only a direction, so the caller decides what happens beyond the first or last story.
 */
interface ZonesProps {
  onHold: (held: boolean) => void;
  onStep: (by: 1 | -1) => void;
}

/**
 * A finger holds the story; a tap at a side leads to the next one or the one before. The sides are
 * the same in every language.
 */
export function StoryTouchZones({ onHold, onStep }: ZonesProps) {
  const text = useText();
  // Shared by all three zones, so that a finger anywhere in them holds the story. The middle one
  // does nothing else and is therefore hidden from screen readers.
  const hold = { onPressIn: () => onHold(true), onPressOut: () => onHold(false) };
  return (
    <DirectedView direction="ltr" style={styles.zones}>
      <SideZone
        {...hold}
        label={text('common.previous')}
        icon="solar:arrow-left-bold"
        onPress={() => onStep(-1)}
      />
      <Pressable {...hold} aria-hidden tabIndex={-1} style={{ flex: 1 }} />
      <SideZone
        {...hold}
        label={text('common.next')}
        icon="solar:arrow-right-bold"
        onPress={() => onStep(1)}
      />
    </DirectedView>
  );
}

interface SideZoneProps {
  label: string;
  icon: string;
  onPress: () => void;
  onPressIn: () => void;
  onPressOut: () => void;
}

/**
 * `hold` collects the two press handlers that remain. `Pressable` drops `onPress` after a long
 * press only if it has an `onLongPress` handler, which is why an empty one is passed. A touch of
 * 200 ms steps; one of 400 ms just holds the story and lets it go.
 */
function SideZone({ label, icon, onPress, ...hold }: SideZoneProps) {
  const press = useMeantPress(onPress);
  return (
    <Pressable
      role="button"
      accessibilityLabel={label}
      // Whoever held the story for a while doesn't want to leave it.
      onLongPress={() => undefined}
      delayLongPress={300}
      {...hold}
      onPress={press}
      style={styles.side}
    >
      <View style={styles.arrow}>
        <Icon icon={icon} width={20} color={ZEZ_COLORS.card} />
      </View>
    </Pressable>
  );
}

/**
 * `current` and the number given to `onShow` count from 0; only the label adds 1.
 */
interface StepperProps {
  count: number;
  current: number;
  onShow: (story: number) => void;
}

/** Leads through the stories of one business, and never out of them. */
export function StoryStepper({ count, current, onShow }: StepperProps) {
  const text = useText();
  const { bottom } = useSafeAreaInsets();
  // A single story needs no stepper. The hooks stand above this return because they must run in
  // the same order at each render, also when `count` changes.
  if (count < 2) return null;
  // One condition both disables and fades a button whose target lies outside the list. With 3
  // stories and `current` 0, the way back leads to -1 and is off, the label reads "1 / 3", and the
  // way on leads to 1.
  const step = (label: string, icon: string, to: number) => (
    <Touchable
      label={label}
      disabled={to < 0 || to >= count}
      onPress={() => onShow(to)}
      style={[styles.step, (to < 0 || to >= count) && { opacity: 0.3 }]}
    >
      <Icon icon={icon} width={16} color={ZEZ_COLORS.card} />
    </Touchable>
  );
  // Without an inset the stepper sits at 0 + 72 + 12 = 84, clear of the 72-high bar. With an inset
  // of 34 it sits at 118, while a bar whose tallest part is the logo grows to 12 + 40 + 46 = 98.
  return (
    <DirectedView
      direction="ltr"
      style={[styles.stepper, { bottom: bottom + MENU_BAR_HEIGHT + 12 }]}
    >
      {step(text('common.previous'), 'solar:alt-arrow-left-linear', current - 1)}
      <Text latin size={12} weight="semiBold" color={ZEZ_COLORS.card}>
        {current + 1} / {count}
      </Text>
      {step(text('common.next'), 'solar:alt-arrow-right-linear', current + 1)}
    </DirectedView>
  );
}

interface MenuBarProps {
  group: StoryGroup;
  story: Story;
  onPress: () => void;
}

/** Whose story it is, and the way to what they sell. */
export function StoryMenuBar({ group, story, onPress }: MenuBarProps) {
  const text = useText();
  const { bottom } = useSafeAreaInsets();
  // This arrow follows the reading direction of the language, unlike those of the zones and the
  // stepper, which stay left to right.
  const { direction } = useLanguage();
  // The whole bar is one button. The yellow label is a plain view inside it, so a tap on the name
  // or the logo does the same.
  return (
    <Touchable onPress={onPress} style={[styles.menuBar, { paddingBottom: bottom + 12 }]}>
      {group.logo ? <Picture source={group.logo} style={styles.logo} /> : null}
      <View style={{ flex: 1 }}>
        <Text size={13} weight="bold" color={ZEZ_COLORS.card} numberOfLines={1}>
          {group.name}
        </Text>
        {story.title ? (
          <Text anyLanguage size={12} color={config.colors.quietOnDark} numberOfLines={1}>
            {story.title}
          </Text>
        ) : null}
      </View>
      <View style={styles.openMenu}>
        <Text size={13} weight="bold" color={ZEZ_COLORS.deepPurple}>
          {text('menus.openMenu')}
        </Text>
        <Icon
          icon={direction === 'rtl' ? 'solar:arrow-left-bold' : 'solar:arrow-right-bold'}
          width={16}
          color={ZEZ_COLORS.deepPurple}
        />
      </View>
    </Touchable>
  );
}

/**
 * The two sides take 28% each and leave 44% for the middle. The zones end 96 above the bottom,
 * which keeps them off a bar of the least height, so taps there reach the bar.
 */
const styles = StyleSheet.create({
  zones: { position: 'absolute', top: 0, left: 0, right: 0, bottom: 96, flexDirection: 'row' },
  side: { width: '28%', justifyContent: 'center', alignItems: 'center' },
  arrow: { ...circle(44), backgroundColor: 'rgba(0, 0, 0, 0.25)' },
  stepper: {
    position: 'absolute',
    alignSelf: 'center',
    ...config.row,
    borderRadius: config.radius.round,
    backgroundColor: 'rgba(0, 0, 0, 0.45)',
  },
  step: square(44),
  menuBar: {
    position: 'absolute',
    start: 0,
    end: 0,
    bottom: 0,
    minHeight: MENU_BAR_HEIGHT,
    ...config.row,
    gap: 10,
    paddingTop: 12,
    paddingHorizontal: 16,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  logo: { width: 40, height: 40, borderRadius: 20 },
  openMenu: {
    ...config.row,
    gap: 6,
    minHeight: 36,
    paddingHorizontal: 12,
    borderRadius: config.radius.round,
    backgroundColor: ZEZ_COLORS.yellow,
  },
});
