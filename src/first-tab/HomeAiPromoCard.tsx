/*
 * Shows a card that opens the assistant's screen wherever it is pressed. The picture with its
 * small badge stands first, then a title above a line of changing phrases, then an arrow. The
 * words are looked up on each drawing and handed to the typewriter text, with the intro ahead of
 * the three examples.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import avatar from '@/assets/brand/dudu-avatar.png';
import { useText } from '@/i18n/LocaleProvider';
import { ForwardArrow } from '@/kit/Arrows';
import { Gradient } from '@/kit/Gradient';
import { Ionicons } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { circle, config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';
import { Picture } from '@/platform/Picture';

import { TypewriterText } from './TypewriterText';

/** Dudu, the assistant, says what one can ask. */
export function HomeAiPromoCard() {
  const navigation = useNavigation();
  const text = useText();
  return (
    <Touchable onPress={() => navigation.navigate('AIAssistant')}>
      <Gradient colors={['#4A3C86', ZEZ_COLORS.purple]} style={styles.card}>
        <View>
          <Picture source={avatar} style={styles.avatar} />
          <View style={styles.spark}>
            <Ionicons name="sparkles" size={10} color={ZEZ_COLORS.deepPurple} />
          </View>
        </View>
        <View style={styles.words}>
          <Text weight="bold" color={ZEZ_COLORS.card} numberOfLines={1}>
            {text('menus.homeAiPromoTitle')}
          </Text>
          <TypewriterText
            phrases={[
              text('menus.homeAiPromoPhraseIntro'),
              text('menus.homeAiPromoPhrase1'),
              text('menus.homeAiPromoPhrase2'),
              text('menus.homeAiPromoPhrase3'),
            ]}
            size={12}
            color={config.colors.quietOnDark}
          />
        </View>
        <ForwardArrow color={ZEZ_COLORS.card} />
      </Gradient>
    </Touchable>
  );
}

/**
 * The avatar's radius of 23 is half its side of 46, which makes it round. The spark is placed
 * against the view that wraps the avatar, and its negative offsets let it stick out 2 above and 4
 * to the right. `words` takes the width that is left, which keeps the arrow at the far end and
 * gives the one-line title a limit to be cut at.
 */
const styles = StyleSheet.create({
  card: { ...config.row, gap: 12, padding: 12, borderRadius: config.radius.large },
  avatar: { width: 46, height: 46, borderRadius: 23, borderWidth: 2, borderColor: ZEZ_COLORS.card },
  spark: {
    position: 'absolute',
    top: -2,
    right: -4,
    ...circle(18),
    backgroundColor: ZEZ_COLORS.yellow,
  },
  words: { flex: 1 },
});
