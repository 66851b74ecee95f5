import { useNavigation } from '@react-navigation/native';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { useLanguage } from '@/kit/language';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

import { safeGoBack } from './safeGoBack';

interface Props {
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

export function BackButton({ onPress, style }: Props) {
  const navigation = useNavigation();
  const { direction } = useLanguage();
  const text = useText();
  return (
    <Touchable
      label={text('common.back')}
      onPress={onPress ?? (() => safeGoBack(navigation))}
      hitSlop={12}
      style={[styles.button, style]}
    >
      <Icon
        icon={direction === 'rtl' ? 'solar:arrow-right-linear' : 'solar:arrow-left-linear'}
        width={18}
        color="#666"
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: config.radius.small,
    backgroundColor: ZEZ_COLORS.card,
    ...config.shadow.soft,
  },
});
