/*
 * Presents a bottom sheet of fixed reasons for a failed delivery, where one tap hands the reason
 * to onChoose without a separate confirmation. It doesn't remember the choice: open, busy and
 * disabled come from the parent, which knows the order and sends the report. The cancel link and
 * the sheet itself share onClose.
 */
import { StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { Sheet } from '@/kit/Sheet';
import { Spinner } from '@/kit/Spinner';
import { Text } from '@/kit/Text';
import { TextLink } from '@/kit/TextLink';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

import type { NotDeliveredReason } from './tasks/deliverySteps';

/**
 * `satisfies` checks each entry against NotDeliveredReason, while `as const` keeps the literal
 * types. A reason that the type has and this list lacks goes unnoticed, so a new one must be added
 * here by hand.
 */
const REASONS = [
  { reason: 'no_answer', label: 'delivery.reasonNoAnswer', icon: 'solar:phone-calling-linear' },
  { reason: 'refused', label: 'delivery.reasonRefused', icon: 'solar:close-circle-linear' },
  {
    reason: 'wrong_address',
    label: 'delivery.reasonWrongAddress',
    icon: 'solar:map-point-remove-linear',
  },
  { reason: 'phone_off', label: 'delivery.reasonPhoneOff', icon: 'solar:power-linear' },
  { reason: 'other', label: 'delivery.reasonOther', icon: 'solar:question-circle-linear' },
] as const satisfies { reason: NotDeliveredReason; label: string; icon: string }[];

interface Props {
  open: boolean;
  onClose: () => void;
  onChoose: (reason: NotDeliveredReason) => void;
  /** The report is on its way. */
  busy: boolean;
  /**
   * Wider than busy: the dashboard sets it while any step is running. Rows fade only when disabled
   * without busy; during the report itself they keep their full colour and each shows a spinner.
   */
  disabled: boolean;
}

/** Asks why an order didn't reach its customer. The answer is the report. */
export function NotDeliveredSheet({ open, onClose, onChoose, busy, disabled }: Props) {
  const text = useText();
  return (
    <Sheet
      open={open}
      onClose={onClose}
      position="bottom"
      title={text('delivery.whyNotDelivered')}
      subtitle={text('delivery.whyNotDeliveredHint')}
    >
      <View style={styles.content}>
        {REASONS.map(({ reason, label, icon }) => (
          <Touchable
            key={reason}
            final
            disabled={disabled}
            aria-busy={busy}
            onPress={() => onChoose(reason)}
            style={[styles.reason, disabled && !busy && { opacity: 0.5 }]}
          >
            <Icon icon={icon} width={24} color={ZEZ_COLORS.danger} />
            <Text weight="semiBold" style={{ flex: 1 }}>
              {text(label)}
            </Text>
            {busy ? <Spinner color={ZEZ_COLORS.danger} /> : null}
          </Touchable>
        ))}
        <Row justify="center">
          <TextLink text={text('delivery.cancel')} onPress={onClose} />
        </Row>
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  content: { gap: 4, paddingHorizontal: 16, paddingBottom: 12 },
  reason: { minHeight: 56, ...config.row, gap: 12 },
});
