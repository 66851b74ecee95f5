import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { Sheet } from '@/kit/Sheet';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

export interface Choice<Value> {
  value: Value;
  label: string;
  /** Latin letters and signs at the end of the row. */
  detail?: string;
}

interface Props<Value> {
  open: boolean;
  onClose: () => void;
  title: string;
  choices: Choice<Value>[];
  selected?: Value;
  onSelect: (value: Value) => void;
  /** Keeps its height while the choices are filtered. */
  height?: number;
  /** Above the choices, or in their place while there are none. */
  children?: ReactNode;
}

/** A list that slides up to choose one thing from, and closes with the choice. */
export function ChoiceSheet<Value extends number | string>({
  open,
  onClose,
  title,
  choices,
  selected,
  onSelect,
  height,
  children,
}: Props<Value>) {
  const text = useText();
  return (
    <Sheet
      open={open}
      onClose={onClose}
      title={title}
      closeLabel={text('common.close')}
      position="bottom"
      maxHeight={height}
    >
      {children}
      <ScrollView
        role="radiogroup"
        keyboardShouldPersistTaps="handled"
        style={{ height }}
        contentContainerStyle={styles.list}
      >
        {choices.map(({ value, label, detail }) => {
          // The server sends some ids as numbers here and as texts there.
          const current = String(value) === String(selected);
          return (
            <Touchable
              key={value}
              role="radio"
              aria-checked={current}
              onPress={() => {
                onSelect(value);
                onClose();
              }}
              style={[styles.choice, current && styles.current]}
            >
              <Row>
                <Text anyLanguage weight={current ? 'semiBold' : 'regular'} style={{ flex: 1 }}>
                  {label}
                </Text>
                {detail ? (
                  <Text latin color={ZEZ_COLORS.muted}>
                    {detail}
                  </Text>
                ) : null}
                {current ? (
                  <Icon icon="solar:check-circle-bold" width={22} color={ZEZ_COLORS.purple} />
                ) : null}
              </Row>
            </Touchable>
          );
        })}
      </ScrollView>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: 8, paddingBottom: 16 },
  choice: {
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: config.radius.small,
  },
  current: { backgroundColor: ZEZ_COLORS.softPurple },
});
