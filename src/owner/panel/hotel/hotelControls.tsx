/*
 * Holds the colours and small controls that the parts of the hotel editor share. They keep no
 * state: what they show comes in as props, and a press goes back out through the caller's
 * callback. MainButton puts the caller's style after its own colours, so a caller can still
 * override them, and PartHead uses it for its optional button.
 */
import { StyleSheet } from 'react-native';

import { Button } from '@/kit/Button';
import { Icon } from '@/kit/Icon';
import { SectionHead } from '@/kit/SectionHead';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';
import { showDialog } from '@/platform/dialogs';

/** The hotel editor has colours of its own. */
export const HOTEL_COLORS = {
  main: '#003580',
  on: '#008009',
  onGround: ZEZ_COLORS.softPurple,
} as const;

/** A button of the editor's colour. */
export const MainButton = ({ style, ...rest }: Parameters<typeof Button>[0]) => (
  <Button
    {...rest}
    style={[{ backgroundColor: HOTEL_COLORS.main, borderColor: HOTEL_COLORS.main }, style]}
  />
);

/**
 * Returns before the user has answered, so whatever must follow the deletion belongs in onPress.
 * That callback hangs on the Delete button alone; Cancel carries none.
 */
export const askToDelete = (title: string, text: string, onPress: () => void) =>
  showDialog({
    title,
    text,
    buttons: [
      { text: 'Cancel', style: 'cancel' },
      { text: 'Delete', style: 'destructive', onPress },
    ],
  });

interface HeadProps {
  title: string;
  /**
   * Without it the head shows its title alone. The three fields are spread straight onto
   * MainButton, so their names must stay those of its props.
   */
  button?: { text: string; icon: string; onPress: () => void };
}

export const PartHead = ({ title, button }: HeadProps) => (
  <SectionHead title={title}>{button ? <MainButton {...button} /> : null}</SectionHead>
);

interface EmptyBoxProps {
  icon: string;
  text: string;
  onPress: () => void;
}

/** Stands in the place of a list with nothing in it, and adds the first thing. */
export const EmptyBox = ({ icon, text, onPress }: EmptyBoxProps) => (
  <Touchable onPress={onPress} style={styles.empty}>
    <Icon icon={icon} width={36} color={ZEZ_COLORS.muted} />
    <Text color={ZEZ_COLORS.muted}>{text}</Text>
  </Touchable>
);

interface ToggleProps {
  text: string;
  icon: string;
  on: boolean;
  /**
   * Gets the state wanted next, not the present one.
   */
  onChange: (on: boolean) => void;
}

/**
 * The switch doesn't flip by itself. A press while on is true calls onChange(false), and the row
 * looks the same until the parent passes the new value back.
 */
export function ToggleRow({ text, icon, on, onChange }: ToggleProps) {
  // One colour serves both icons and the text, so they change together.
  const color = on ? HOTEL_COLORS.on : ZEZ_COLORS.muted;
  return (
    <Touchable
      role="switch"
      aria-checked={on}
      onPress={() => onChange(!on)}
      style={[styles.toggle, on && styles.on]}
    >
      <Icon icon={icon} width={20} color={color} />
      <Text size={14} weight="medium" color={color} style={{ flex: 1 }}>
        {text}
      </Text>
      <Icon
        icon={on ? 'solar:check-circle-bold' : 'solar:close-circle-linear'}
        width={22}
        color={color}
      />
    </Touchable>
  );
}

/**
 * ToggleRow lists "on" after "toggle", so its border and background replace the plain ones while
 * the width and radius of the border stay.
 */
const styles = StyleSheet.create({
  empty: {
    height: 150,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: config.colors.outline,
    borderRadius: config.radius.medium,
    backgroundColor: ZEZ_COLORS.card,
  },
  toggle: {
    minHeight: 48,
    ...config.row,
    gap: 12,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: config.radius.small,
    borderColor: config.colors.fieldBorder,
    backgroundColor: ZEZ_COLORS.card,
  },
  on: { borderColor: HOTEL_COLORS.on, backgroundColor: HOTEL_COLORS.onGround },
});
