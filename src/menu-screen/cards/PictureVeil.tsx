import { StyleSheet, View } from 'react-native';

/** Pales the picture of what can't be ordered now. Its words keep their strength, to be read. */
export const PictureVeil = ({ radius = 0 }: { radius?: number }) => (
  <View style={[styles.veil, { borderRadius: radius }]} />
);

const styles = StyleSheet.create({
  veil: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(248, 246, 252, 0.55)' },
});
