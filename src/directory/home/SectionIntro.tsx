import { StyleSheet, View } from 'react-native';

import { IconTile } from '@/kit/IconTile';
import { Pill } from '@/kit/Pill';
import { SectionHead } from '@/kit/SectionHead';
import { ZEZ_COLORS } from '@/kit/theme';

interface Props {
  /** Why they are shown, in a word or two. */
  badge?: string;
  icon: string;
  title: string;
  subtitle: string;
}

/** Leads to businesses that were picked for a reason. */
export const SectionIntro = ({ badge, icon, ...head }: Props) => (
  <View style={styles.intro}>
    {badge ? <Pill text={badge} /> : null}
    <SectionHead
      {...head}
      icon={<IconTile icon={icon} color={ZEZ_COLORS.card} background={ZEZ_COLORS.purple} />}
    />
  </View>
);

const styles = StyleSheet.create({ intro: { gap: 8, paddingHorizontal: 16 } });
