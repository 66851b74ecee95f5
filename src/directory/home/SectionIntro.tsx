import { StyleSheet, View } from 'react-native';

import { Pill } from '@/kit/Pill';
import { SectionHead } from '@/kit/SectionHead';

interface Props {
  /** Why they are shown, in a word or two. */
  badge?: string;
  icon: string;
  title: string;
  subtitle: string;
}

/** Leads to businesses that were picked for a reason. */
export const SectionIntro = ({ badge, ...head }: Props) => (
  <View style={styles.intro}>
    {badge ? <Pill text={badge} /> : null}
    <SectionHead {...head} />
  </View>
);

const styles = StyleSheet.create({ intro: { gap: 8, paddingHorizontal: 16 } });
