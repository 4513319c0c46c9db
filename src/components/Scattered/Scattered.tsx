/*
 * Draws each picture as an image of its own, placed absolutely in a layer that fills its parent
 * and so gives `left` and `top` their origin.
 */
import { StyleSheet, View } from 'react-native';

import { Image } from '@/components/Image/Image';

import type { ScatteredComponent } from './contract';

const styles = StyleSheet.create({ picture: { position: 'absolute' } });

export const Scattered: ScatteredComponent = ({ pictures }) => (
  <View style={StyleSheet.absoluteFill}>
    {pictures.map(({ image, size, left, top }, place) => (
      <Image
        key={place}
        source={image}
        resizeMode="contain"
        style={[styles.picture, { left, top, width: size, height: size }]}
      />
    ))}
  </View>
);
