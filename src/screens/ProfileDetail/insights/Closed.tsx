import { StyleSheet, View } from 'react-native';

import preview from '@assets/icons/profile-detail/picked-up-data-blur.webp';

import { Image } from '@/components/Image/Image';
import { NextButton } from '@/components/NextButton/NextButton';
import { unit } from '@/theme/theme';

const styles = StyleSheet.create({
  box: { margin: 8 * unit, minHeight: 150 * unit, alignItems: 'center', justifyContent: 'center' },
  preview: StyleSheet.absoluteFill,
  button: { minWidth: 90 * unit },
});

interface ClosedProps {
  text: string;
  isOpening: boolean;
  onPress: () => void;
}

/** Stands where figures will be once they are opened, or loaded again. */
export const Closed = ({ text, isOpening, onPress }: ClosedProps) => (
  <View style={styles.box}>
    <Image source={preview} resizeMode="contain" style={styles.preview} />
    <NextButton loading={isOpening} onPress={onPress} style={styles.button}>
      {text}
    </NextButton>
  </View>
);
