/*
 * Draws a guide picture with a single button in a fading modal and keeps no state of its own; the
 * caller's props decide when it shows. With isBeforeUpload the button is labelled for uploading
 * and calls onUpload; otherwise it is labelled for closing and calls onClose, which dismissing the
 * modal calls too.
 */
import type { ImageSourcePropType } from 'react-native';

import { FadeModal } from '@/components/FadeModal/FadeModal';
import { FullWidthImage } from '@/components/FullWidthImage/FullWidthImage';
import { NextButton } from '@/components/NextButton/NextButton';
import { t } from '@/localization/translate';
import { unit } from '@/theme/theme';

import { StyledGuide, StyledGuidePicture } from './styles';

/**
 * The negative margin pulls the button six units up over the lower edge of the picture. It is a
 * sibling of the clipped picture frame, not its child, so the overlap isn't cut off.
 */
const button = { width: '85%', alignSelf: 'center', marginTop: -6 * unit } as const;

interface LearnModalViewProps {
  /** What a reading voice calls it. */
  name: string;
  picture: ImageSourcePropType;
  isVisible: boolean;
  /** Its button leads on to the choice of a file. */
  isBeforeUpload: boolean;
  onClose: () => void;
  onUpload: () => void;
  onHidden: () => void;
  testID?: string;
}

/** Shows which pictures or movies others like to see. */
export const LearnModalView = ({
  name,
  picture,
  isVisible,
  isBeforeUpload,
  onClose,
  onUpload,
  onHidden,
  testID,
}: LearnModalViewProps) => (
  <FadeModal isVisible={isVisible} name={name} onDismiss={onClose} onHidden={onHidden}>
    <StyledGuide testID={testID}>
      <StyledGuidePicture>
        <FullWidthImage source={picture} />
      </StyledGuidePicture>
      <NextButton onPress={isBeforeUpload ? onUpload : onClose} style={button}>
        {t(isBeforeUpload ? 'editUserProfile.Learn.UploadButton' : 'editUserProfile.Learn.CloseButton')}
      </NextButton>
    </StyledGuide>
  </FadeModal>
);
