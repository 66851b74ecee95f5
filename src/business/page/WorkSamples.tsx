/*
 * Shows samples of work as a rail of square cards, and the tapped one large in a PhotoViewer. The
 * index in opened ties the two together: a card sets it, the viewer starts from it, and closing
 * puts it back to null. Both go through the same list in the same order, so an index means the
 * same sample in each.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useLocale, useText } from '@/i18n/LocaleProvider';
import { Photo } from '@/kit/Photo';
import { Rail } from '@/kit/Rail';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';
import { gradientGround } from '@/platform/gradientGround';
import { useFrameSize } from '@/platform/useFrameSize';

import type { WorkSample } from '../record/businessProfile';
import { PhotoViewer } from './PhotoViewer';

interface Props {
  /**
   * Cards are keyed by their place in the list, so two equal samples don't clash.
   */
  samples: WorkSample[];
  /** The space beside the first and the last one. */
  inset: number;
}

/** What a business is proud of. */
export function WorkSamples({ samples, inset }: Props) {
  const text = useText();
  // The rail is pulled out by inset on both sides and gets the same inset within. Cards can so
  // scroll to the edges of the screen, while the first one still lines up with the rest of the
  // page.
  const { width } = useFrameSize();
  // Null means closed, and 0 is the first sample, so a test has to compare with null and not just
  // look for a truthy value.
  const [opened, setOpened] = useState<number | null>(null);
  // Leaves 60 of the width free, so that a part of the next card can be seen: a frame of 390 gives
  // cards of 330 by 330.
  const side = width - 60;
  return (
    <View style={{ marginHorizontal: -inset }}>
      <Rail
        items={samples}
        keyOf={(_, index) => String(index)}
        renderItem={(sample, index) => (
          <SampleCard sample={sample} side={side} onPress={() => setOpened(index)} />
        )}
        itemWidth={side}
        inset={inset}
        snap="item"
      />
      <PhotoViewer
        items={samples}
        opened={opened}
        onClose={() => setOpened(null)}
        label={text('businessPage.workExamples')}
        renderPage={(sample) => <SamplePage sample={sample} side={width - 32} />}
      />
    </View>
  );
}

interface CardProps {
  sample: WorkSample;
  /**
   * The width that the picture has to fill. A card is as high as this, a page in the viewer 0.8
   * times as high.
   */
  side: number;
  onPress: () => void;
}

function SampleCard({ sample, side, onPress }: CardProps) {
  const text = useText();
  const { locale } = useLocale();
  // Either can be empty in this language. One of them is enough for the caption; without both, the
  // dark gradient is left out too, and without a title the card is labelled with the general
  // words.
  const [title, about] = [sample.title[locale], sample.des[locale]];
  return (
    <Touchable label={title || text('businessPage.workExamples')} onPress={onPress}>
      <Photo source={sample.img} style={[styles.card, { height: side }]}>
        {title || about ? (
          <View style={styles.caption}>
            <Text anyLanguage weight="semiBold" color={ZEZ_COLORS.card} numberOfLines={2}>
              {title}
            </Text>
            <Text anyLanguage size={13} color={config.colors.quietOnDark} numberOfLines={2}>
              {about}
            </Text>
          </View>
        ) : null}
      </Photo>
    </Touchable>
  );
}

/**
 * The caller takes 32 off the frame for the padding of 16 on each side. A frame of 390 gives a
 * side of 358 and so a picture 286.4 high.
 */
function SamplePage({ sample, side }: Omit<CardProps, 'onPress'>) {
  const { locale } = useLocale();
  return (
    <View style={styles.page}>
      <Photo source={sample.img} style={[styles.picture, { height: side * 0.8 }]} />
      <Text anyLanguage preset="heading" color={ZEZ_COLORS.card}>
        {sample.title[locale]}
      </Text>
      <Text anyLanguage color={config.colors.quietOnDark}>
        {sample.des[locale]}
      </Text>
    </View>
  );
}

/**
 * The caption's large upper padding gives its gradient room to darken before the words begin, so
 * that light text can be read on a bright photo.
 */
const styles = StyleSheet.create({
  card: { borderRadius: config.radius.large },
  caption: {
    position: 'absolute',
    bottom: 0,
    start: 0,
    end: 0,
    gap: 2,
    padding: 16,
    paddingTop: 48,
    ...gradientGround('linear-gradient(rgba(0, 0, 0, 0), rgba(0, 0, 0, 0.8))'),
  },
  page: { gap: 8, paddingHorizontal: 16 },
  picture: { marginBottom: 8, borderRadius: config.radius.medium },
});
