/*
 * Draws one block for each entry of the draft's `working_hours`: a switch, and under it either a
 * word that the day is closed or the fields for its two times. No state is held here. What is
 * shown comes from the form's `values`, and an edit goes back through `change` as a whole new list
 * of days. Errors are looked up by paths such as "working_hours.friday.open", which
 * `checkSettings` builds in the same way.
 */
import { StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Field } from '@/kit/Field';
import { Row } from '@/kit/Row';
import { Section } from '@/kit/Section';
import { Switch } from '@/kit/Switch';
import { Text } from '@/kit/Text';
import { ZEZ_COLORS } from '@/kit/theme';

import type { OpenDay } from '../records/ownMenu';
import type { SettingsForm } from './settingsDraft';

/** When a business opens and closes, day by day. */
export function WorkingHours({ form: { values, change, errorOf, part } }: { form: SettingsForm }) {
  const text = useText();
  const days = values.working_hours;
  // The day is found by identity, so `changed` has to be the object that this render took from
  // `days`; a copy would match nothing and the edit would be lost. Closing a day changes only
  // `is_closed`, so its times are still there when it is opened again.
  const changeDay = (changed: OpenDay, changes: Partial<OpenDay>) =>
    change({
      working_hours: days.map((day) => (day === changed ? { ...day, ...changes } : day)),
    });

  // The text stays as it was typed, such as "٩:30"; `checkSettings` judges it and `writeSettings`
  // puts it in order. A placeholder is no value: an open day with an empty field counts as a wrong
  // time, unless the business is always open.
  const timeField = (day: OpenDay, field: 'open' | 'close') => {
    const name = text(field === 'open' ? 'menuSettings.opens' : 'menuSettings.closes');
    return (
      <View style={{ flex: 1 }}>
        <Field
          latin
          accessibilityLabel={`${text(`menuSettings.${day.name}`)}: ${name}`}
          placeholder={field === 'open' ? '09:00' : '22:00'}
          captioned={false}
          value={day[field]}
          onChangeText={(typed) => changeDay(day, { [field]: typed })}
          error={errorOf(`working_hours.${day.name}.${field}`)}
        />
      </View>
    );
  };

  return (
    <Section
      {...part('working_hours')}
      icon="solar:clock-circle-linear"
      title={text('menuSettings.workingHours')}
    >
      {days.map((day, i) => (
        <View
          {...part(`working_hours.${day.name}`)}
          key={day.name}
          style={[styles.day, i > 0 && styles.next]}
        >
          <Switch
            text={text(`menuSettings.${day.name}`)}
            on={!day.is_closed}
            onChange={(on) => changeDay(day, { is_closed: !on })}
          />
          {day.is_closed ? (
            <Text size={13} weight="semiBold" color={ZEZ_COLORS.danger}>
              {text('menuSettings.closed')}
            </Text>
          ) : (
            <Row gap={10} align="flex-start">
              {timeField(day, 'open')}
              <Text style={{ lineHeight: 52 }}>—</Text>
              {timeField(day, 'close')}
            </Row>
          )}
        </View>
      ))}
    </Section>
  );
}

const styles = StyleSheet.create({
  day: { gap: 4 },
  next: { paddingTop: 12, borderTopWidth: 1, borderTopColor: ZEZ_COLORS.border },
});
