/*
 * Fills the gap where an item's choices belong, with a waiting display while they load and a
 * failure note with a retry once loading has ended without them.
 */
import { StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { FailureNote } from '@/kit/FailureNote';
import { Row } from '@/kit/Row';
import { Skeleton } from '@/kit/Skeleton';
import { Spinner } from '@/kit/Spinner';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';

interface Props {
  isCombo: boolean;
  /**
   * False is taken as failure, so the parent must render this only while the choices are absent.
   */
  isPending: boolean;
  onRetry: () => void;
}

/** Stands in the place of choices that aren't there yet, or couldn't be loaded. */
export function AbsentPart({ isCombo, isPending, onRetry }: Props) {
  const text = useText();
  if (!isPending) {
    return <FailureNote text={text('menuPage.choicesNotLoaded')} onRetry={onRetry} />;
  }
  // Three grey bars stand for answers to come; the line above them differs for a combo.
  return (
    <View style={styles.waiting}>
      <Row>
        <Spinner />
        <Text size={14} color={ZEZ_COLORS.muted}>
          {text(isCombo ? 'menuPage.loadingComboChoices' : 'menuPage.loadingOptions')}
        </Text>
      </Row>
      {[1, 2, 3].map((row) => (
        <Skeleton key={row} width="100%" height={52} radius={config.radius.medium} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ waiting: { gap: 8 } });
