import appearanceFromBehinds from '@assets/icons/profile-registration/bad-picture-one-woman.webp';
import appearanceFromBehind from '@assets/icons/profile-registration/bad-picture-two-woman.webp';
import hardToRecognize from '@assets/icons/profile-registration/bad-picture-three-woman.webp';
import multiplePeople from '@assets/icons/profile-registration/bad-picture-four-woman.webp';
import excessiveProcessing from '@assets/icons/profile-registration/bad-picture-five-woman.webp';
import otherThanHuman from '@assets/icons/profile-registration/bad-picture-six-woman.webp';

import { ExamplesCard } from '@/components/ExamplesCard/ExamplesCard';
import { Text } from '@/components/Text/Text';
import { t } from '@/localization/translate';
import { theme } from '@/theme/theme';

const rows = [
  [
    [appearanceFromBehinds, 'AppearanceFromBehinds'],
    [appearanceFromBehind, 'AppearanceFromBehind'],
    [hardToRecognize, 'HardToRecognizeYourFace'],
  ],
  [
    [multiplePeople, 'MultiplePeople'],
    [excessiveProcessing, 'ExcessiveProcessing'],
    [otherThanHuman, 'OtherThanHuman'],
  ],
] as const;

const note = (key: string) => t(`profileRegistration.pictureRegistration.pictureExampleModal.${key}`);

interface PictureExampleFemaleModalProps {
  visible: boolean;
  onBackdropPress: () => void;
  onUploadButtonPress: () => void;
}

export const PictureExampleFemaleModal = ({
  visible,
  onBackdropPress,
  onUploadButtonPress,
}: PictureExampleFemaleModalProps) => (
  <ExamplesCard
    visible={visible}
    onBackdropPress={onBackdropPress}
    title={note('ExampleOfBadPictures')}
    text={note}
    rows={rows}
    note={
      <>
        {note('ExplanatoryNote1Prefix')}
        <Text style={{ fontWeight: theme.fontWeights.bold.numerical }}>{note('ExplanatoryNote1Suffix')}</Text>
        {note('ExplanatoryNote2')}
      </>
    }
    buttonText={t('profileRegistration.pictureRegistration.StartUploadButtonText')}
    onButtonPress={onUploadButtonPress}
  />
);
