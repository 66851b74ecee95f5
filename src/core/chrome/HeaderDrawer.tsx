import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import logotype from '@/assets/brand/zez-logotype-yellow-transparent.png';
import { openTab } from '@/core/navigation/openTab';
import { useText } from '@/i18n/LocaleProvider';
import { Field } from '@/kit/Field';
import { Icon } from '@/kit/Icon';
import { useLanguage } from '@/kit/language';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';
import { nativeDriver } from '@/platform/animation';
import { openWhatsApp } from '@/platform/links';
import { Picture } from '@/platform/Picture';
import { settings } from '@/platform/settings';
import { useFrameSize } from '@/platform/useFrameSize';

import { BrandName } from './HeaderPanel';

const SLIDE_MS = 300;

interface Props {
  open: boolean;
  onClose: () => void;
  onLanguagePress: () => void;
}

/** Slides in from the start edge, over the whole screen. */
export function HeaderDrawer({ open, onClose, onLanguagePress }: Props) {
  const text = useText();
  const navigation = useNavigation();
  const { direction } = useLanguage();
  const { top, bottom } = useSafeAreaInsets();
  const width = Math.min(useFrameSize().width * 0.75, 300);
  const [search, setSearch] = useState('');
  const { shown, visible } = useSlide(open);
  if (!visible) return null;

  /** Each entry leads away, so the drawer closes first. */
  const entry = (icon: string, label: string, action: () => void) => (
    <DrawerRow
      icon={icon}
      label={label}
      onPress={() => {
        onClose();
        action();
      }}
    />
  );
  const outside = direction === 'rtl' ? width : -width;

  return (
    <View style={styles.layer} aria-modal={open}>
      <Animated.View style={[styles.backdrop, { opacity: shown }]}>
        <Pressable style={StyleSheet.absoluteFill} onPress={onClose} aria-hidden tabIndex={-1} />
      </Animated.View>
      <Animated.View
        style={[
          styles.drawer,
          { width, paddingTop: top + 16, paddingBottom: bottom + 16 },
          {
            transform: [
              { translateX: shown.interpolate({ inputRange: [0, 1], outputRange: [outside, 0] }) },
            ],
          },
        ]}
      >
        <Row gap={12}>
          <View style={styles.brand}>
            <Picture source={logotype} style={{ width: 26, height: 26 }} fit="contain" />
          </View>
          <View style={{ flex: 1 }}>
            <BrandName caption={ZEZ_COLORS.muted} name={ZEZ_COLORS.purple} />
          </View>
          <Touchable label={text('common.close')} onPress={onClose} style={styles.close}>
            <Icon icon="solar:close-circle-linear" width={24} color={ZEZ_COLORS.muted} />
          </Touchable>
        </Row>
        <Field
          value={search}
          onChangeText={setSearch}
          placeholder={text('common.search')}
          before={<Icon icon="solar:magnifer-linear" width={18} color={ZEZ_COLORS.muted} />}
        />
        <Touchable onPress={onLanguagePress} style={styles.language}>
          <Icon icon="solar:global-linear" width={20} color={ZEZ_COLORS.purple} />
          <Text size={14} weight="semiBold" color={ZEZ_COLORS.purple} style={{ flex: 1 }}>
            {text('navigation.changeLanguage')}
          </Text>
          <Icon
            icon={
              direction === 'rtl' ? 'solar:alt-arrow-left-linear' : 'solar:alt-arrow-right-linear'
            }
            width={16}
            color={ZEZ_COLORS.purple}
          />
        </Touchable>
        <View style={{ gap: 4 }}>
          {entry('solar:home-angle-2-linear', text('navigation.home'), () =>
            openTab(navigation, { screen: 'MenusTab' }),
          )}
          {entry('solar:buildings-2-linear', text('navigation.businesses'), () =>
            openTab(navigation, {
              screen: 'BusinessesTab',
              // Set, so that they replace a category or a search that the tab was showing.
              params: { categoryId: null, search: '' },
            }),
          )}
          {entry('solar:help-linear', text('navigation.support'), () => {
            openWhatsApp(settings.supportWhatsApp).catch(() => undefined);
          })}
        </View>
      </Animated.View>
    </View>
  );
}

/** How far the drawer is out, from 0 to 1, and whether there is anything of it to see. */
function useSlide(open: boolean) {
  const [shown] = useState(() => new Animated.Value(0));
  const [visible, setVisible] = useState(open);
  if (open && !visible) setVisible(true);
  useEffect(() => {
    const slide = Animated.timing(shown, {
      toValue: open ? 1 : 0,
      duration: SLIDE_MS,
      useNativeDriver: nativeDriver,
    });
    slide.start(({ finished }) => finished && setVisible(open));
    return () => slide.stop();
  }, [open, shown]);
  return { shown, visible };
}

interface RowProps {
  icon: string;
  label: string;
  onPress: () => void;
}

function DrawerRow({ icon, label, onPress }: RowProps) {
  return (
    <Touchable onPress={onPress} style={styles.row}>
      <View style={styles.rowIcon}>
        <Icon icon={icon} width={20} color={ZEZ_COLORS.purple} />
      </View>
      <Text weight="bold" numberOfLines={1} style={{ flex: 1 }}>
        {label}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 100 },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  drawer: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    start: 0,
    gap: 16,
    paddingHorizontal: 16,
    borderTopEndRadius: config.radius.large,
    borderBottomEndRadius: config.radius.large,
    backgroundColor: ZEZ_COLORS.card,
    ...config.shadow.raised,
  },
  brand: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: config.radius.small,
    backgroundColor: ZEZ_COLORS.purple,
  },
  close: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  language: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 14,
    borderRadius: config.radius.small,
    backgroundColor: ZEZ_COLORS.softPurple,
  },
  row: { minHeight: 52, flexDirection: 'row', alignItems: 'center', gap: 12 },
  rowIcon: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: config.radius.small,
    backgroundColor: ZEZ_COLORS.softPurple,
  },
});
