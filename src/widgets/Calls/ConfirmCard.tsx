import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { balanced } from '@/components/balanced';
import { CardModal } from '@/components/CardModal/CardModal';
import { Text } from '@/components/Text/Text';
import { callCancel } from '@/features/calls/actions';
import { dispatch } from '@/store/instance';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

const styles = StyleSheet.create({
  // With large letters it is higher than a small window.
  shrinking: { flexShrink: 1 },
  card: { alignItems: 'center', paddingVertical: 10 * unit },
  title: {
    paddingHorizontal: 8 * unit,
    color: colors.white.hex,
    fontSize: fontSizes.large.pixels,
    fontWeight: fontWeights.bold.numerical,
    lineHeight: 1.4 * fontSizes.large.pixels,
    textAlign: 'center',
  },
});

/** White words can be read on all of it. */
const ground = [colors.quorelPurple.hex, colors.accentBlue.hex] as const;

interface ConfirmCardProps {
  isVisible: boolean;
  title: string;
  /** Above the title. */
  picture?: ReactNode;
  children: ReactNode;
}

const cancel = () => void dispatch(callCancel());

/** The question before a call. A purchase page covers it, and it is there again afterwards. */
export const ConfirmCard = ({ isVisible, title, picture, children }: ConfirmCardProps) => (
  <CardModal
    place="stack"
    name={title}
    isVisible={isVisible}
    onDismiss={cancel}
    onPressBeside={null}
    onPressCloseButton={cancel}
  >
    <LinearGradient colors={ground} style={styles.shrinking}>
      <ScrollView alwaysBounceVertical={false} style={styles.shrinking} contentContainerStyle={styles.card}>
        {picture}
        <Text {...balanced} accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        {children}
      </ScrollView>
    </LinearGradient>
  </CardModal>
);
