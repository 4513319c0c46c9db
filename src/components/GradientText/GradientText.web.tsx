import type { TextStyle } from 'react-native';

import { Text } from '@/components/Text/Text';

import type { GradientTextContract } from './contract';

export const GradientText = (({ children, colors, style, numberOfLines = 1 }) => {
  // The browser cuts a background to the shape of the letters by itself.
  const shine = {
    backgroundImage: `linear-gradient(90deg, ${colors.join(', ')})`,
    backgroundClip: 'text',
    color: 'transparent',
  } as TextStyle;
  return (
    <Text style={[style, shine]} numberOfLines={numberOfLines}>
      {children}
    </Text>
  );
}) satisfies GradientTextContract;
