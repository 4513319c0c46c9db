import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import check from '@assets/icons/check/check.webp';

import { CardCloseButton } from '@/components/CardModal/CardCloseButton';
import { FadeModal } from '@/components/FadeModal/FadeModal';
import { FullWidthImage } from '@/components/FullWidthImage/FullWidthImage';
import { RoundButton } from '@/components/RoundButton/RoundButton';
import { Spinner } from '@/components/Spinner/Spinner';
import { Text } from '@/components/Text/Text';
import { Toast } from '@/components/Toast/Toast';
import { Layout } from '@/theme/layout';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

const styles = StyleSheet.create({
  column: { width: Layout.screen.width - 32, alignItems: 'center' },
  card: { alignSelf: 'stretch', borderRadius: 20, overflow: 'hidden', backgroundColor: colors.white.hex },
  list: { maxHeight: Layout.screen.height * 0.48 },
  footer: { padding: 6 * unit },
  all: { minHeight: 25 * unit, borderRadius: 12.5 * unit, overflow: 'hidden' },
  allText: {
    color: colors.white.hex,
    fontSize: fontSizes.medium.pixels,
    fontWeight: fontWeights.bold.numerical,
    textAlign: 'center',
  },
  toast: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: colors.tanslucentBlack.hex,
  },
});

const gradient = [colors.quorelPurpleGradientStart.hex, colors.quorelPurpleGradientEnd.hex] as const;
const left = { x: 0, y: 0 };
const right = { x: 1, y: 0 };

interface PromotionModalProps {
  isVisible: boolean;
  name: string;
  header: ImageSourcePropType;
  /** The button for all members at once. */
  allText: string;
  isAllDisabled: boolean;
  isAllBusy: boolean;
  onAll: () => void;
  onClose: () => void;
  /** Says that all have got theirs; the modal closes after it. */
  toast?: string;
  children: ReactNode;
}

/** Members whom the service proposes, each with a button, and one button for all of them. */
export const PromotionModal = (props: PromotionModalProps) => (
  <FadeModal
    name={props.name}
    place="stack"
    isVisible={props.isVisible}
    onDismiss={props.onClose}
    onPressBeside={null}
  >
    <View style={styles.column}>
      <View style={styles.card}>
        <FullWidthImage source={props.header} />
        <ScrollView style={styles.list}>{props.children}</ScrollView>
        <View style={styles.footer}>
          <RoundButton
            accessibilityLabel={props.allText}
            disabled={props.isAllDisabled || props.isAllBusy}
            onPress={props.onAll}
            style={styles.all}
          >
            <LinearGradient colors={gradient} start={left} end={right} style={StyleSheet.absoluteFill} />
            {props.isAllBusy ? (
              <Spinner color={colors.white.hex} />
            ) : (
              <Text style={styles.allText}>{props.allText}</Text>
            )}
          </RoundButton>
        </View>
        {props.toast !== undefined && (
          <View style={styles.toast}>
            <Toast icon={check} message={props.toast} fadeMs={500} onCompletion={props.onClose} />
          </View>
        )}
      </View>
      <CardCloseButton onPress={props.onClose} />
    </View>
  </FadeModal>
);
