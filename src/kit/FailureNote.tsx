import { StyleSheet } from 'react-native';

import { Icon } from './Icon';
import { useWords } from './language';
import { Row } from './Row';
import { Text } from './Text';
import { TextLink } from './TextLink';
import { config, ZEZ_COLORS } from './theme';

interface Props {
  text: string;
  onRetry: () => unknown;
}

/** Stands above content that is still shown although loading it again has failed. */
export function FailureNote({ text, onRetry }: Props) {
  const words = useWords();
  return (
    <Row gap={12} role="alert" style={styles.note}>
      <Icon icon="solar:danger-circle-linear" width={20} color={ZEZ_COLORS.danger} />
      <Text anyLanguage size={13} style={{ flex: 1 }}>
        {text}
      </Text>
      <TextLink text={words.retry} onPress={() => void onRetry()} />
    </Row>
  );
}

const styles = StyleSheet.create({
  note: {
    paddingHorizontal: 16,
    paddingVertical: 4,
    borderRadius: config.radius.medium,
    borderWidth: 1,
    borderColor: config.colors.dangerBorder,
    backgroundColor: config.colors.dangerSoft,
  },
});
