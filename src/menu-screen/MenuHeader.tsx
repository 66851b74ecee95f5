/*
 * Draws the purple bar at the top in two forms. At home it has the name of the business with its
 * opening status and hours below; elsewhere it has a centered title. Both forms are built on
 * MenuBar, which brings the back arrow and can also stand alone without a menu. OpenStatus turns
 * the status of the menu into colors and words.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { stripEmoji } from '@/catalogue/items/itemNames';
import type { MenuOverview } from '@/core/records/menuOverview';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { BackArrow } from '@/kit/Arrows';
import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { circle, config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

interface Props {
  menu: MenuOverview;
  /** Among a selection of products, their title takes the place of the business. */
  isHome: boolean;
  discounted: boolean;
  onBack: () => void;
}

/** The bar above the menu: whose it is, and whether it is open. */
export function MenuHeader({ menu, isHome, discounted, onBack }: Props) {
  const text = useText();
  const { locale } = useLocale();
  // A business without a name, or with nothing left of it once emoji are stripped, gets the
  // general menu title instead.
  if (isHome) {
    return (
      <MenuBar onBack={onBack}>
        <View style={styles.fill}>
          <Text
            anyLanguage
            role="heading"
            size={18}
            weight="bold"
            color={ZEZ_COLORS.card}
            numberOfLines={1}
          >
            {stripEmoji(menu.business?.name[locale]) || text('menuPage.menu')}
          </Text>
          <OpenStatus menu={menu} />
        </View>
      </MenuBar>
    );
  }
  // The empty view at the end has the style of the back button, so both sides of the title take
  // the same room. Without it the title would be centered in what the arrow leaves, too far to one
  // side.
  return (
    <MenuBar plain onBack={onBack}>
      <Text
        role="heading"
        size={17}
        weight="bold"
        color={ZEZ_COLORS.card}
        align="center"
        numberOfLines={1}
        style={styles.fill}
      >
        {discounted ? text('menuPage.discounts') : text('menuItems.products')}
      </Text>
      <View style={styles.back} />
    </MenuBar>
  );
}

interface BarProps {
  onBack: () => void;
  /** Without a circle around the arrow. */
  plain?: boolean;
  /**
   * Optional, so the bar can be drawn with just its arrow.
   */
  children?: ReactNode;
}

/** It is there before the menu is. */
export function MenuBar({ onBack, plain, children }: BarProps) {
  const text = useText();
  return (
    <Row gap={12} style={styles.bar}>
      <Touchable
        label={text('common.back')}
        onPress={onBack}
        style={[styles.back, !plain && styles.translucent]}
      >
        <BackArrow long width={22} color={ZEZ_COLORS.card} />
      </Touchable>
      {children}
    </Row>
  );
}

/**
 * The keys are the values of status. A new status needs an entry here, or taking the colors out of
 * it throws, and also a text under menuPage with the same name.
 */
const TONES = {
  open: { ground: ZEZ_COLORS.yellow, words: ZEZ_COLORS.deepPurple, border: ZEZ_COLORS.yellow },
  closed: { ground: config.colors.dangerSoft, words: '#C11F1F', border: config.colors.dangerSoft },
  unavailable: {
    ground: config.colors.glass,
    words: ZEZ_COLORS.card,
    border: config.colors.glassRim,
  },
};

function OpenStatus({
  menu: { status, hours, is_always_open: isAlwaysOpen },
}: {
  menu: MenuOverview;
}) {
  const text = useText();
  // Without a status its pill isn't drawn, so the closed tone is never seen in that case. It only
  // gives the line something to take apart.
  const { ground, words, border } = TONES[status ?? 'closed'];
  // The two pills are independent, and either can be missing. Always open is said only while the
  // status is open: a business marked as always open whose status is closed still reads as closed.
  return (
    <Row gap={6} style={styles.pills}>
      {status ? (
        <Row gap={5} style={[styles.pill, { backgroundColor: ground, borderColor: border }]}>
          <View style={[styles.dot, { backgroundColor: words }]} />
          <Text size={11} weight="semiBold" color={words} numberOfLines={1}>
            {text(status === 'open' && isAlwaysOpen ? 'menuPage.alwaysOpen' : `menuPage.${status}`)}
          </Text>
        </Row>
      ) : null}
      {hours ? (
        <Row gap={5} style={[styles.pill, styles.translucent]}>
          <Icon icon="solar:clock-circle-linear" width={12} color={ZEZ_COLORS.card} />
          {/* Not in a direction of its own: the hour of opening comes first in every language. */}
          <Text size={11} color={ZEZ_COLORS.card} numberOfLines={1} style={styles.hours}>
            {hours}
          </Text>
        </Row>
      ) : null}
    </Row>
  );
}

/**
 * The bar's 64 is the back button's 44 with 10 above and below. Pills and the hours may shrink, so
 * long hours are cut to one line and don't push past the edge. The translucent pill keeps its
 * border, though transparent, and so has the same measure as the status pill.
 */
const styles = StyleSheet.create({
  bar: {
    minHeight: 64,
    paddingVertical: 10,
    paddingHorizontal: 16,
    backgroundColor: ZEZ_COLORS.purple,
  },
  fill: { flex: 1 },
  back: circle(44),
  translucent: {
    backgroundColor: config.colors.glass,
    borderColor: 'transparent',
  },
  pills: { marginTop: 4 },
  pill: {
    minHeight: 22,
    flexShrink: 1,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: config.radius.round,
  },
  dot: { width: 6, height: 6, borderRadius: 3 },
  hours: { flexShrink: 1 },
});
