import { StyleSheet, View, type ImageSourcePropType } from 'react-native';

import usualPicture from '@assets/backgrounds/general_purpose_modal_bg.webp';

import { balanced } from '@/components/balanced';
import { CardModal } from '@/components/CardModal/CardModal';
import type { FadeModalProps } from '@/components/FadeModal/FadeModal';
import { FullWidthImage } from '@/components/FullWidthImage/FullWidthImage';
import { NextButton } from '@/components/NextButton/NextButton';
import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

const styles = StyleSheet.create({
  body: { gap: 6 * unit, padding: 8 * unit },
  title: {
    color: colors.blackPrimary.hex,
    fontSize: fontSizes.large.pixels,
    fontWeight: fontWeights.bold.numerical,
    textAlign: 'center',
  },
  description: {
    color: colors.blackPrimary.hex,
    fontSize: fontSizes.small.pixels,
    lineHeight: 1.6 * fontSizes.small.pixels,
    textAlign: 'center',
  },
});

interface GeneralPurposeModalProps extends Omit<FadeModalProps, 'children' | 'name' | 'isVisible'> {
  visible: boolean;
  picture?: ImageSourcePropType;
  title: string;
  description: string;
  submitLabel: string;
  onClose: () => void;
  onSubmit: () => void;
}

/** A card that asks for one thing before the member can go on. Both callbacks have to hide it. */
export const GeneralPurposeModal = ({
  visible,
  picture = usualPicture,
  title,
  description,
  submitLabel,
  onClose,
  onSubmit,
  ...modal
}: GeneralPurposeModalProps) => (
  <CardModal
    onDismiss={onClose}
    onPressBeside={null}
    {...modal}
    isVisible={visible}
    name={title}
    onPressCloseButton={onClose}
  >
    <FullWidthImage source={picture} />
    <View style={styles.body}>
      <Text {...balanced} accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <Text {...balanced} style={styles.description}>
        {description}
      </Text>
      <NextButton onPress={onSubmit}>{submitLabel}</NextButton>
    </View>
  </CardModal>
);
