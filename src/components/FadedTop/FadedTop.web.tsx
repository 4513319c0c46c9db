import { StyleSheet, View } from 'react-native';

import { fadedShare, type FadedTopComponent } from './contract';

const styles = StyleSheet.create({
  faded: {
    maskImage: `linear-gradient(transparent, black ${100 * fadedShare}%)`,
    // What changes in it is drawn anew by itself.
    contain: 'strict',
  } as object,
});

export const FadedTop: FadedTopComponent = ({ style, children }) => (
  <View style={[style, styles.faded]}>{children}</View>
);
