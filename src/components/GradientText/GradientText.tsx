import MaskedView from '@react-native-masked-view/masked-view';
import { LinearGradient } from 'expo-linear-gradient';
import type { ComponentType, ReactElement } from 'react';
import type { ViewProps } from 'react-native';

import { Text } from '@/components/Text/Text';

import type { GradientTextContract } from './contract';

/** The package's own types are older than React's. */
const Masked = MaskedView as unknown as ComponentType<ViewProps & { maskElement: ReactElement }>;

export const GradientText = (({ children, colors, style, numberOfLines = 1 }) => {
  const text = (
    <Text style={style} numberOfLines={numberOfLines} adjustsFontSizeToFit>
      {children}
    </Text>
  );
  return (
    <Masked accessible accessibilityLabel={children} maskElement={text}>
      <LinearGradient colors={colors} start={{ x: 0, y: 1 }} end={{ x: 1, y: 1 }}>
        {/* Gives the gradient the size of the text. */}
        <Text style={[style, { opacity: 0 }]} numberOfLines={numberOfLines} adjustsFontSizeToFit>
          {children}
        </Text>
      </LinearGradient>
    </Masked>
  );
}) satisfies GradientTextContract;
