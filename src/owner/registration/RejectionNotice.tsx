/*
 * Draws a bordered notice in the danger colours, with a title and a description that are there in
 * each case. Three parts depend on the props: the name of the registration that is waited for, the
 * reason in a box of its own, and the button. The notice keeps no state and only reports the press
 * through its callback.
 */
import { StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { SectionHead } from '@/kit/SectionHead';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';

interface Props {
  /**
   * Shown as it was written, whatever the language of the app. Undefined and an empty text both
   * leave out the whole box, label included.
   */
  reason?: string;
  /** Another registration, which has to be approved before this one can be sent again. */
  waitsFor?: string;
  /** Leads to where the business can be mended. */
  onMend?: () => void;
}

/** Says that Ziruzi has refused a registration, and why. */
export function RejectionNotice({ reason, waitsFor, onMend }: Props) {
  const text = useText();
  return (
    <View style={styles.notice}>
      <SectionHead
        icon="solar:close-circle-linear"
        color={ZEZ_COLORS.danger}
        title={text('businessManagement.rejectionNotice.title')}
      />
      <Text size={14}>{text('businessManagement.rejectionNotice.description')}</Text>
      {waitsFor ? (
        <Text anyLanguage size={14}>
          {text('businessManagement.rejectionNotice.waitsFor', undefined, { name: waitsFor })}
        </Text>
      ) : null}
      {reason ? (
        <View style={styles.reason}>
          <Text preset="caption">{text('businessManagement.rejectionNotice.reasonLabel')}:</Text>
          <Text anyLanguage>{reason}</Text>
        </View>
      ) : null}
      {onMend ? (
        <Button text={text('businessManagement.rejectionNotice.cta')} onPress={onMend} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  notice: {
    gap: 10,
    padding: 16,
    borderRadius: config.radius.medium,
    borderWidth: 1,
    borderColor: config.colors.dangerBorder,
    backgroundColor: config.colors.dangerSoft,
  },
  reason: { padding: 12, borderRadius: config.radius.small, backgroundColor: ZEZ_COLORS.card },
});
