/*
 * Counts down to the moment when a new code may be asked for, then shows a link that sends one.
 * `wait` decides between the two: while it is set the timer runs, and null brings the link. A
 * successful request sets it again, so the cycle repeats.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { explainSilence } from '@/core/api/failureReason';
import { formatIraqiPhoneNumber } from '@/core/phone/phoneNumbers';
import { useText } from '@/i18n/LocaleProvider';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { TextLink } from '@/kit/TextLink';
import { ZEZ_COLORS } from '@/kit/theme';
import { showToast } from '@/platform/toast';

import { getAuthErrorMessage } from './authErrors';
import type { UserInfo } from './authStep';
import { INVALID_PHONE, showErrorToast } from './failure';
import { AUTH_PATH, RECOVERY_PATH, sendCode } from './signInApi';
import { secondsSinceCode } from './sentCode';
import { Timer } from './Timer';
import { useSingleRequest } from './useSingleRequest';

interface Props {
  userInfo: UserInfo;
  /** The first wait, from when the code was sent. */
  min: number;
  sec: number;
  /** Where to ask for a new code. */
  link?: typeof AUTH_PATH | typeof RECOVERY_PATH;
}

/** Offers to send the code again, after a wait. */
export function ResendTimer({ userInfo, min, sec, link = AUTH_PATH }: Props) {
  const text = useText();
  // Worked out once, on mounting, so returning to a step does not restart the wait. With 1:30 and
  // a code sent 20.4 seconds ago, 90 - 20.4 = 69.6 is rounded to 70. If the time is already over,
  // the link shows at once.
  const [wait, setWait] = useState<{ min?: number; sec: number } | null>(() => {
    const left = Math.round(min * 60 + sec - secondsSinceCode());
    return left > 0 ? { sec: left } : null;
  });
  const resend = useSingleRequest(sendCode);
  const recovery = link === RECOVERY_PATH;

  function resendVerificationCode() {
    // Recovery sends the number in its Iraqi format, and an empty result stops the request.
    // Otherwise the number goes out as stored.
    const phone = recovery ? formatIraqiPhoneNumber(userInfo.phone) : userInfo.phone;
    if (!phone) return showErrorToast(INVALID_PHONE, 4000);
    resend.mutate(
      { path: link, phone },
      {
        onSuccess() {
          // Each later wait is 150 seconds, whatever the first one was.
          setWait({ min: 2, sec: 30 });
          showToast({ kind: 'success', title: text('auth.resendCode') });
        },
        // `wait` stays null, so the link remains for another try. Recovery passes no fallback text
        // and leaves that to getAuthErrorMessage.
        onError(error) {
          showErrorToast(
            explainSilence(text, error) ||
              getAuthErrorMessage(error, recovery ? undefined : text('auth.resendCodeError')),
            4000,
          );
        },
      },
    );
  }

  // The minimum height keeps the content below from jumping when the timer and the link change
  // places.
  return (
    <View style={{ minHeight: 44, alignItems: 'center', justifyContent: 'center' }}>
      {wait ? (
        <Row>
          <Timer {...wait} color={ZEZ_COLORS.purple} onEnd={() => setWait(null)} />
          <Text size={14} color={ZEZ_COLORS.muted}>
            {text('auth.untilResendCode')}
          </Text>
        </Row>
      ) : (
        <TextLink
          icon="solar:refresh-linear"
          text={text('auth.resendCode')}
          busy={resend.isPending}
          onPress={resendVerificationCode}
        />
      )}
    </View>
  );
}
