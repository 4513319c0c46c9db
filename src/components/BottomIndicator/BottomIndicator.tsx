import { StyleSheet, View } from 'react-native';

import { Spinner } from '@/components/Spinner/Spinner';
import { theme, unit } from '@/theme/theme';

const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    height: unit * 19,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.colors.black.hex,
    opacity: 0.5,
    elevation: 100,
  },
});

/** A band at the bottom of its container while a profile or a list is loading. */
export const BottomIndicator = ({ loading }: { loading: boolean }) =>
  loading ? (
    <View style={styles.band}>
      <Spinner color={theme.colors.white.hex} />
    </View>
  ) : null;
