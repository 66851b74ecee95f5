/*
 * Draws a sheet with an age question and reports the answer to its owner. It keeps no state: the
 * owner holds `open` and has to change it in both callbacks, since a button press does nothing but
 * call one of them. Closing the sheet without an answer counts as being under 21.
 */
import { StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { Sheet } from '@/kit/Sheet';
import { Text } from '@/kit/Text';
import { ZEZ_COLORS } from '@/kit/theme';

import { AgeBadge } from './AgeBadge';

interface Props {
  open: boolean;
  onConfirm: () => void;
  onCancel: () => void;
}

/** Asks whether the customer is over 21. The answer counts for one opening. */
export function CategoryAgeGate({ open, onConfirm, onCancel }: Props) {
  const text = useText();
  return (
    <Sheet open={open} onClose={onCancel} label={text('menus.ageRestrictedTitle')}>
      <View style={styles.content}>
        <AgeBadge size={20} />
        <View style={styles.words}>
          <Text preset="heading" role="heading">
            {text('menus.ageRestrictedTitle')}
          </Text>
          <Text color={ZEZ_COLORS.muted}>{text('menus.ageRestrictedMessage')}</Text>
        </View>
        <View style={styles.buttons}>
          <Button text={text('menus.ageOver21')} onPress={onConfirm} />
          <Button kind="soft" text={text('menus.ageUnder21')} onPress={onCancel} />
        </View>
      </View>
    </Sheet>
  );
}

/**
 * `content` centres its children, which would shrink them to their own width, so the words and the
 * buttons are stretched explicitly.
 */
const styles = StyleSheet.create({
  content: { padding: 24, gap: 20, alignItems: 'center' },
  words: { alignSelf: 'stretch', gap: 8 },
  buttons: { alignSelf: 'stretch', gap: 12 },
});
