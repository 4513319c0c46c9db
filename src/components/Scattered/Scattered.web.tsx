import { View } from 'react-native';

import { addressOf } from '@/components/Image/addressOf';

import type { ScatteredComponent } from './contract';

/** One element for all of them, just as large as they need it: a browser takes its time for each. */
export const Scattered: ScatteredComponent = ({ pictures }) => {
  const each = (say: (picture: (typeof pictures)[number]) => string) => pictures.map(say).join(', ');
  const x = Math.min(...pictures.map(({ left }) => left));
  const y = Math.min(...pictures.map(({ top }) => top));
  const style = {
    position: 'absolute',
    left: x,
    top: y,
    width: Math.max(...pictures.map(({ left, size }) => left + size)) - x,
    height: Math.max(...pictures.map(({ top, size }) => top + size)) - y,
    backgroundImage: each(({ image }) => `url("${addressOf(image)}")`),
    backgroundPosition: each(({ left, top }) => `${left - x}px ${top - y}px`),
    backgroundSize: each(({ size }) => `${size}px ${size}px`),
    backgroundRepeat: 'no-repeat',
  } as object;
  return <View style={style} />;
};
