/*
 * Shows a card that explains why an age check is needed and offers a button towards it. The
 * component holds no state: visibility comes in through props, and both the closing and the detail
 * press go straight back to the caller. One choice of texts selects the title, description and
 * button label together, so the three can't get mixed up.
 */
import { StyleSheet, View } from 'react-native';

import heading from '@assets/backgrounds/age_certification/age_certification_heading.webp';

import { CardHead } from '@/components/CardHead/CardHead';
import { CardModal } from '@/components/CardModal/CardModal';
import { Image } from '@/components/Image/Image';
import { NextButton } from '@/components/NextButton/NextButton';
import { Text } from '@/components/Text/Text';
import { t } from '@/localization/translate';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes } = theme;

/**
 * The picture's height follows from its ratio: 70 units wide at 1.975 makes about 35.4 units high.
 */
const styles = StyleSheet.create({
  heading: { width: 70 * unit, aspectRatio: 1.975 },
  body: { gap: 8 * unit, padding: 8 * unit },
  description: {
    color: colors.blackPrimary.hex,
    fontSize: fontSizes.small.pixels,
    lineHeight: 1.6 * fontSizes.small.pixels,
    textAlign: 'center',
  },
});

interface AgeCertificationOverviewModalProps {
  visible: boolean;
  /** What the check is needed for: messages or lives. */
  texts?: 'modal' | 'modalLive';
  onHidden?: () => void;
  onPressCloseButton: () => void;
  /**
   * Pressing the button only calls this; the card stays up until the caller sets visible to false.
   */
  onPressDetailButton: () => void;
}

/** Leads to the age check. Whoever shows it hides it. */
export function AgeCertificationOverviewModal({
  visible,
  texts = 'modal',
  onHidden,
  onPressCloseButton,
  onPressDetailButton,
}: AgeCertificationOverviewModalProps) {
  // Builds the key from the chosen set: 'modalLive' and 'Title' give
  // 'ageCertification.modalLive.Title'. Each set therefore needs Title, Description and
  // DetailButtonTitle.
  const text = (key: string) => t(`ageCertification.${texts}.${key}`);
  return (
    <CardModal
      isVisible={visible}
      name={text('Title')}
      onPressCloseButton={onPressCloseButton}
      onHidden={onHidden}
      testID="AgeCertificationOverviewModal"
    >
      <CardHead title={text('Title')}>
        <Image source={heading} resizeMode="contain" style={styles.heading} />
      </CardHead>
      <View style={styles.body}>
        <Text style={styles.description}>{text('Description')}</Text>
        <NextButton onPress={onPressDetailButton} testID="DetailButton">
          {text('DetailButtonTitle')}
        </NextButton>
      </View>
    </CardModal>
  );
}
