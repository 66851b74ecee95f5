import { useState, type ReactNode } from 'react';
import { View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Card } from '@/kit/Card';
import { IconButton } from '@/kit/IconButton';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';

import { Confirmation } from '../Confirmation';
import { EditSheet } from '../EditSheet';

interface Props {
  name: string;
  isOff: boolean;
  /** Above the name: a state, a promise. */
  badge?: ReactNode;
  /** Below the name. */
  children?: ReactNode;
  question: string;
  isSwitching: boolean;
  /** Calls the function once it is done. */
  onSwitch: (close: () => void) => void;
  editTitle: string;
  /** The form that changes it; it begins anew each time. */
  renderForm: (close: () => void) => ReactNode;
}

/** Something that customers book: it can be changed, and switched off and on again. */
export function SwitchCard({
  name,
  isOff,
  badge,
  children,
  question,
  isSwitching,
  onSwitch,
  editTitle,
  renderForm,
}: Props) {
  const text = useText();
  const [asked, setAsked] = useState<'edit' | 'switch'>();
  const close = () => setAsked(undefined);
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
      {badge}
      {asked === 'switch' ? (
        <Confirmation
          question={question}
          busy={isSwitching}
          onYes={() => onSwitch(close)}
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
