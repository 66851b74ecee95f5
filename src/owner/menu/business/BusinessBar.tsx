/*
 * Draws a tinted bar with the name and id of a business, and a link to change it when `onChange`
 * is given. The name is read in the current locale, and a general text takes its place when that
 * is empty.
 */
import { StyleSheet, View } from 'react-native';

import { useLocale, useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { TextLink } from '@/kit/TextLink';
import { config, ZEZ_COLORS } from '@/kit/theme';

import type { OwnBusiness } from '../../ownBusiness';

interface Props {
  business: OwnBusiness;
  /** Nothing for an owner of a single business. */
  onChange?: () => void;
}

/** Says whose menu it is, and leads to the others. */
export function BusinessBar({ business: { id, name }, onChange }: Props) {
  const text = useText();
  const { locale } = useLocale();
  return (
    <Row style={styles.bar}>
      <Icon icon="solar:buildings-2-linear" width={20} color={ZEZ_COLORS.purple} />
      <View style={styles.words}>
        <Text anyLanguage size={14} weight="semiBold" numberOfLines={2}>
          {name[locale] || text('menuManagement.selectBusiness')}
        </Text>
        <Text preset="caption" numberOfLines={1}>
          {text('menuManagement.businessId')}: #{id}
        </Text>
      </View>
      {onChange ? (
        <TextLink text={text('menuManagement.changeBusiness')} onPress={onChange} />
      ) : null}
    </Row>
  );
}

/**
 * The basis of 130 in `words` decides the wrapping: the link stays beside the words as long as it
 * fits next to that width, and they then grow into the room that is left. As they may shrink too,
 * a long name breaks into lines and does not widen the bar.
 */
const styles = StyleSheet.create({
  words: { flexGrow: 1, flexShrink: 1, flexBasis: 130 },
  // Larger texts put the link below.
  bar: {
    flexWrap: 'wrap',
    minHeight: 56,
    marginHorizontal: 16,
    marginBottom: 12,
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: config.radius.medium,
    backgroundColor: ZEZ_COLORS.softPurple,
  },
});
