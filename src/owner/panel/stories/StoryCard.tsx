/*
 * Draws one story of a business as a narrow card: its media, its title and a foot with the end
 * date and a delete button. The card keeps no state; whether it plays is decided above it, and
 * touches are reported back through the callbacks. Media and title are left out when the story has
 * none, while the foot is there in either case.
 */
import { toInstant } from '@/core/records/instant';
import { formatDate } from '@/i18n/dates';
import { StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { IconButton } from '@/kit/IconButton';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';

import type { OwnStory } from './ownStory';
import { StoryMedia } from './StoryMedia';

/**
 * The rail and its skeletons use this width too, so that the row keeps its measure when the
 * stories arrive.
 */
export const STORY_WIDTH = 150;

interface Props {
  story: OwnStory;
  playing: boolean;
  onPlay: (playing: boolean) => void;
  onDelete: () => void;
  /**
   * Locks only the delete button. A video can still be played while another change is under way.
   */
  disabled: boolean;
}

/** A story of the business, with the day on which it ends. One that is over is pale. */
export function StoryCard({ story, playing, onPlay, onDelete, disabled }: Props) {
  const text = useText();
  // Whether the story is over was settled when the server's list was read. It isn't worked out
  // again here, so a card that stays on screen turns pale only after a new read.
  const { media, isVideo, poster, title, expires_at, isExpired } = story;
  return (
    <View style={[styles.card, isExpired && styles.expired]}>
      {media ? (
        <View style={isExpired && styles.pale}>
          <StoryMedia
            uri={media}
            isVideo={isVideo}
            poster={poster}
            playing={playing}
            onPlay={onPlay}
            style={styles.media}
          />
          {isExpired ? (
            <View style={styles.veil}>
              <Text preset="label" color={ZEZ_COLORS.card}>
                {text('businessManagement.stories.list.expired')}
              </Text>
            </View>
          ) : null}
        </View>
      ) : null}
      {title ? (
        <Text anyLanguage size={13} numberOfLines={2} style={styles.title}>
          {title}
        </Text>
      ) : null}
      <Row justify="space-between" style={styles.foot}>
        <Text latin preset="caption">
          {formatDate(toInstant(expires_at))}
        </Text>
        <IconButton
          icon="solar:trash-bin-minimalistic-linear"
          label={text('businessManagement.stories.confirmDeleteTitle')}
          color={ZEZ_COLORS.danger}
          size={20}
          disabled={disabled}
          onPress={onDelete}
        />
      </Row>
    </View>
  );
}

/**
 * The veil lies over the media and lets touches through, so a video that is over can still be
 * played. It sits inside the pale wrapper, which fades its label as well. In the card's style list
 * the expired style comes last, so its border colour wins.
 */
const styles = StyleSheet.create({
  card: { overflow: 'hidden', ...config.framed, borderRadius: config.radius.medium },
  expired: { borderColor: config.colors.outline },
  pale: { opacity: 0.6 },
  media: { height: 200 },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
    pointerEvents: 'none',
  },
  title: { paddingHorizontal: 10, paddingTop: 8 },
  foot: { paddingStart: 10 },
});
