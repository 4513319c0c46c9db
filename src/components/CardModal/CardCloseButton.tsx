import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import close from '@assets/icons/modal/close_white.webp';

import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import { t } from '@/localization/translate';
import { theme, unit } from '@/theme/theme';

const { colors } = theme;
const side = 16 * unit;

const styles = StyleSheet.create({
  place: {
    minWidth: 44,
    minHeight: 44,
    marginTop: unit * 4,
    alignItems: 'center',
    justifyContent: 'center',
  },
  // Often the only way out, it has to stand out from whatever the page behind it shows there.
  ring: {
    width: side,
    height: side,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: side / 2,
    borderColor: colors.white.hex,
    backgroundColor: colors.strongBlack.rgba(0.6),
  },
  icon: { width: unit * 9, height: unit * 9 },
});

/** The cross below a card that lies over the screen; below a high one, it stands clear of the system's own bar. */
export const CardCloseButton = ({ onPress }: { onPress: () => void }) => (
  <Pressable
    accessibilityLabel={t('common.Close')}
    onPress={onPress}
    testID="CloseButton"
    style={[styles.place, { marginBottom: use(SafeAreaInsetsContext)?.bottom }]}
  >
    <View style={styles.ring}>
      <Image source={close} resizeMode="contain" style={styles.icon} />
    </View>
  </Pressable>
);
