/*
 * Shows one bookable thing as a card, with buttons to edit it and to switch it off or on. `asked`
 * decides what is open: 'edit' opens the sheet with the caller's form, 'switch' puts a question in
 * place of the buttons, and `undefined` is the plain card. Only a yes to that question sends the
 * new status, through `useBusinessChange`. The card doesn't flip `isOff` itself; the new state has
 * to come from the parent after `reload`.
 */
import { useState, type ReactNode } from 'react';
import { View } from 'react-native';

import type { Sender } from '@/core/api/sender';
import { useText } from '@/i18n/LocaleProvider';
import { Card } from '@/kit/Card';
import { IconButton } from '@/kit/IconButton';
import { Pill } from '@/kit/Pill';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';

import { Confirmation } from '../Confirmation';
import { EditSheet } from '../EditSheet';
import type { TabProps } from './tab';
import { useBusinessChange } from './useBusinessChange';

interface Props extends Pick<TabProps, 'reload'> {
  /** Under which the dictionaries have its texts. */
  kind: 'employees' | 'pricing';
  /** Names it among all that can change. */
  of: readonly unknown[];
  name: string;
  isOff: boolean;
  /** Above the name, unless it is off. */
  badge?: ReactNode;
  /** Below the name. */
  children?: ReactNode;
  /**
   * Gets the status that is wanted, not the present one: a card that is off asks for 'available'.
   */
  sendStatus: (by: Sender, status: 'available' | 'disable') => Promise<unknown>;
  editTitle: string;
  /** The form that changes it; it begins anew each time. */
  renderForm: (close: () => void) => ReactNode;
}

/** Something that customers book: it can be changed, and switched off and on again. */
export function SwitchCard({
  kind,
  of,
  name,
  isOff,
  badge,
  children,
  sendStatus,
  reload,
  editTitle,
  renderForm,
}: Props) {
  const text = useText();
  // `as const` keeps the literal type, so that the keys built from it can be checked against the
  // dictionaries.
  const texts = `businessManagement.editForm.${kind}` as const;
  // Serves twice: as the question before the switch, and after the name in the label of the icon
  // button, which has no visible text.
  const question = text(`${texts}.${isOff ? 'confirmEnable' : 'confirmDisable'}`);
  // The added 'status' keeps this change apart from others to the same thing: an `of` of [7, 'x']
  // becomes ['business', 7, 'x', 'status'].
  const { run, busy } = useBusinessChange({
    of: [...of, 'status'],
    send: (by) => sendStatus(by, isOff ? 'available' : 'disable'),
    reload,
    done: `${texts}.toastStatusSuccess`,
    failed: `${texts}.toastStatusError`,
  });
  // One value for both, so the edit sheet and the question can't be open together.
  const [asked, setAsked] = useState<'edit' | 'switch'>();
  const close = () => setAsked(undefined);
  // Shared by the plain card and the question, so the name and what stands below it stay visible
  // while the user decides.
  const title = (
    <View style={{ flexShrink: 1, flexGrow: 1 }}>
      <Text anyLanguage weight="semiBold" numberOfLines={1}>
        {name}
      </Text>
      {children}
    </View>
  );
  return (
    <Card style={{ gap: 8 }}>
      {isOff ? <Pill tone="danger" text={text(`${texts}.statusDisabled`)} /> : badge}
      {asked === 'switch' ? (
        <Confirmation
          question={question}
          busy={busy}
          onYes={() => run(undefined, close)}
          onNo={close}
        >
          {title}
        </Confirmation>
      ) : (
        <Row gap={0}>
          {title}
          <IconButton
            icon="solar:pen-new-round-bold-duotone"
            label={`${text('common.edit')} ${name}`}
            onPress={() => setAsked('edit')}
          />
          <IconButton
            icon={isOff ? 'solar:check-circle-linear' : 'solar:close-circle-linear'}
            label={`${name}: ${question}`}
            color={isOff ? config.colors.success : ZEZ_COLORS.danger}
            onPress={() => setAsked('switch')}
          />
        </Row>
      )}
      <EditSheet open={asked === 'edit'} onClose={close} title={editTitle}>
        {renderForm(close)}
      </EditSheet>
    </Card>
  );
}
