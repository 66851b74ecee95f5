/*
 * Closes the wizard with a card of an icon, three texts and a button that opens UserTab. The
 * wizard arrives here when moveOn leads from step 8 to 9, or when a registration that isn't
 * rejected resumes at step 9; a rejected one resumes at 8 instead.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { openTab } from '@/core/navigation/openTab';
import { useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { Card } from '@/kit/Card';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { circle, ZEZ_COLORS } from '@/kit/theme';

import { FormPage } from '../FormPage';
import type { StepProps } from './step';

/** Everything is sent, and Ziruzi looks at it. */
export function Completion({ top }: StepProps) {
  const text = useText();
  const navigation = useNavigation();
  // FormPage is used directly, without the back and next buttons that StepPage puts under a form.
  // Nothing is saved here, so nextStep, prevStep and reload aren't taken from the props.
  return (
    <FormPage top={top}>
      <Card style={styles.card}>
        <View style={styles.circle}>
          <Icon icon="solar:medal-ribbons-star-bold-duotone" width={48} color={ZEZ_COLORS.purple} />
        </View>
        <Text preset="heading" role="heading" align="center">
          {text('registerBusinessForm.completion.title')}
        </Text>
        <Text align="center">{text('registerBusinessForm.completion.subtitle')}</Text>
        <Text size={14} color={ZEZ_COLORS.muted} align="center">
          {text('registerBusinessForm.completion.description')}
        </Text>
        <Button
          text={text('registerBusinessForm.completion.ctaDashboard')}
          onPress={() => openTab(navigation, { screen: 'UserTab' })}
          style={{ alignSelf: 'stretch' }}
        />
      </Card>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 12, paddingVertical: 24 },
  circle: { ...circle(88), backgroundColor: ZEZ_COLORS.softPurple },
});
