/*
 * Draws the card at the top of the profile: picture, name, phone, and chips for the user's id,
 * tier and verification. The user comes in as a prop, while the tier and the state of the balance
 * come from useZezPoints, so the two can arrive at different times. Fields are read through
 * helpers because the server may send other things than text. Entrance wraps the whole card and
 * animates it, and Avatar alone remembers whether its picture failed.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { WhenKnown } from '@/account/points/WhenKnown';
import { useZezPoints } from '@/account/points/ZezPointsProvider';
import logotype from '@/assets/brand/zez-logotype-yellow-transparent.png';
import { mediaAddress } from '@/core/api/backendAddresses';
import { firstText, readId, readWord } from '@/core/api/values';
import type { SessionUser } from '@/core/session/sessionCheck';
import { useRefreshInView } from '@/core/session/useRefreshInView';
import { useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { useLanguage } from '@/kit/language';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { circle, config, ZEZ_COLORS } from '@/kit/theme';
import { nativeDriver } from '@/platform/animation';
import { DirectedView } from '@/platform/DirectedView';
import { Picture } from '@/platform/Picture';

/** Who is signed in. */
export function ProfileHeader({ user }: { user: SessionUser }) {
  const { direction } = useLanguage();
  const text = useText();
  // The three states of balance lead to different looks. The mark on the picture has the tier's
  // colour only when it is known and is yellow otherwise. The tier chip is left out when it is
  // missing, and while it loads WhenKnown stands around the chip.
  const { balance, tier, tierInfo } = useZezPoints();
  // The trim removes the space that join leaves when one half is empty: 'Avin' with no last name
  // gives 'Avin ' and then 'Avin'. With both empty nothing remains, and the title of the profile
  // page is shown instead.
  const name = [readWord(user.first_name, user.name), readWord(user.last_name, user.fname)]
    .join(' ')
    .trim();
  // Also serves as the key of Avatar. A new path mounts a fresh one, so the failure of an earlier
  // picture isn't held against the next.
  const avatar = firstText(user.info?.avatar);
  const phone = readWord(user.phone, user.mobile);
  const id = readId(user.id, user.user_id, user.userinfo?.id);
  return (
    <Entrance>
      <LinearGradient
        colors={[ZEZ_COLORS.deepPurple, ZEZ_COLORS.purple]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 1 }}
        style={styles.card}
      >
        {/* The picture keeps its side in every language. */}
        <DirectedView direction="ltr" style={styles.person}>
          <Avatar
            key={avatar}
            path={avatar}
            color={balance === 'known' ? tierInfo.color : ZEZ_COLORS.yellow}
          />
          <DirectedView direction={direction} style={styles.texts}>
            <Text preset="title" size={18} color={ZEZ_COLORS.card} anyLanguage numberOfLines={2}>
              {name || text('mobileNav.profile')}
            </Text>
            {phone ? (
              <Row gap={6}>
                <Icon icon="solar:phone-calling-linear" width={16} color={FAINT} />
                <Text latin size={14} color={FAINT}>
                  {phone}
                </Text>
              </Row>
            ) : null}
          </DirectedView>
        </DirectedView>
        <Row gap={6} style={styles.chips}>
          {id ? <Chip text={`${text('common.userId')}: ${LEFT_TO_RIGHT}#${id}`} /> : null}
          {balance === 'missing' ? null : (
            <WhenKnown width={104} height={26} ink={ZEZ_COLORS.card}>
              <Chip
                text={text(`wallet.${tier}Member`)}
                icon={tierInfo.icon}
                background={tierInfo.color}
                // White would be lost on silver and gold.
                color={tier === 'basic' ? ZEZ_COLORS.card : ZEZ_COLORS.deepPurple}
              />
            </WhenKnown>
          )}
          <Chip text={text('businessPage.verified')} icon="solar:verified-check-linear" />
        </Row>
      </LinearGradient>
    </Entrance>
  );
}

/** Fades and grows into place once. */
function Entrance({ children }: { children: ReactNode }) {
  // Kept in state so that every render uses the same animated value. One made anew in each render
  // would put the card back to invisible.
  const [opacity] = useState(() => new Animated.Value(0));
  const [scale] = useState(() => new Animated.Value(0.8));
  useEffect(() => {
    // Both run at once: the fade takes 600 ms, while the spring ends when it comes to rest. They
    // share one driver setting because both values end up in the style of a single view.
    const entrance = Animated.parallel([
      Animated.timing(opacity, { toValue: 1, duration: 600, useNativeDriver: nativeDriver }),
      Animated.spring(scale, {
        toValue: 1,
        tension: 50,
        friction: 7,
        useNativeDriver: nativeDriver,
      }),
    ]);
    entrance.start();
    // Stops what is still running when the card goes away. The two values never change, so the
    // effect runs once for each mount.
    return () => entrance.stop();
  }, [opacity, scale]);
  return <Animated.View style={{ opacity, transform: [{ scale }] }}>{children}</Animated.View>;
}

/** The user's picture, else the brand's, with a mark in the tier's colour. */
function Avatar({ path, color }: { path?: string; color: string }) {
  // Set when loading fails, which swaps the picture for the logotype. Clearing it mounts a new
  // Picture, and that is what makes the app ask for the address again. If that fails too, the
  // logotype is back until the next refresh.
  const [broken, setBroken] = useState(false);
  // A weak network can lose it once, and the hub lives as long as the app.
  useRefreshInView(() => setBroken(false));
  return (
    <View style={styles.avatar}>
      {path && !broken ? (
        <Picture
          source={mediaAddress(path)}
          style={styles.picture}
          onError={() => setBroken(true)}
        />
      ) : (
        <Picture source={logotype} fit="contain" style={styles.logotype} />
      )}
      <View style={[styles.mark, { backgroundColor: color }]}>
        <Icon icon="solar:verified-check-bold" width={14} color={ZEZ_COLORS.card} />
      </View>
    </View>
  );
}

interface ChipProps {
  text: string;
  icon?: string;
  background?: string;
  color?: string;
}

/**
 * GLASS is declared further down, which works because a default is evaluated when the chip is
 * drawn, after the whole module has run. A tier without a colour also gets it, since undefined
 * selects the default.
 */
function Chip({ text, icon, background = GLASS, color = ZEZ_COLORS.card }: ChipProps) {
  return (
    <Row gap={4} style={[styles.chip, { backgroundColor: background }]}>
      {icon ? <Icon icon={icon} width={14} color={color} /> : null}
      <Text size={11} weight="semiBold" color={color}>
        {text}
      </Text>
    </Row>
  );
}

/** An unseen mark: without it, the # comes after the number in Arabic script. */
const LEFT_TO_RIGHT = '\u200E';
const FAINT = config.colors.quietOnDark;
const GLASS = config.colors.glass;

/**
 * The picture's radius of 38 is half of its 76, which makes it round. The mark sits at the end
 * side, which the fixed left-to-right direction around the avatar keeps on the right.
 */
const styles = StyleSheet.create({
  card: { gap: 16, padding: 20, borderRadius: 24, ...config.shadow.raised },
  person: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  texts: { flex: 1, gap: 4 },
  avatar: { ...circle(76), backgroundColor: GLASS },
  picture: { width: 76, height: 76, borderRadius: 38 },
  logotype: { width: 40, height: 40 },
  mark: {
    position: 'absolute',
    bottom: 0,
    end: 0,
    ...circle(24),
    borderWidth: 2,
    borderColor: ZEZ_COLORS.card,
  },
  chips: { flexWrap: 'wrap' },
  chip: {
    minHeight: 26,
    paddingHorizontal: 8,
    borderRadius: config.radius.round,
  },
});
