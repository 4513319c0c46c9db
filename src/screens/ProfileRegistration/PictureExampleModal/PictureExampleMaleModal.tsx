import blackOrWhite from '@assets/icons/profile-registration/black-or-white.webp';
import copyrightedIllustration from '@assets/icons/profile-registration/copyrighted-illustration.webp';
import landscape from '@assets/icons/profile-registration/landscape.webp';
import multiplePeople from '@assets/icons/profile-registration/multiple-people-male.webp';
import notRelatedToYou from '@assets/icons/profile-registration/not-related-to-you.webp';
import otherThanHuman from '@assets/icons/profile-registration/other-than-human-man.webp';

import { t } from '@/localization/translate';

import { ExamplesCard } from './ExamplesCard';

const rows = [
  [
    [blackOrWhite, 'BlackOrWhite'],
    [multiplePeople, 'MultiplePeople'],
    [copyrightedIllustration, 'CopyrightedIllustration'],
  ],
  [
    [landscape, 'Landscape'],
    [notRelatedToYou, 'NotRelatedToYou'],
    [otherThanHuman, 'OtherThanHuman'],
  ],
] as const;

interface PictureExampleMaleModalProps {
  visible: boolean;
  onBackdropPress: () => void;
  onCloseButtonPress: () => void;
}

export const PictureExampleMaleModal = ({
  visible,
  onBackdropPress,
  onCloseButtonPress,
}: PictureExampleMaleModalProps) => (
  <ExamplesCard
    visible={visible}
    onBackdropPress={onBackdropPress}
    rows={rows}
    note={t('profileRegistration.pictureRegistration.pictureExampleModal.ExplanatoryNoteMale')}
    buttonText={t('profileRegistration.pictureRegistration.pictureExampleModal.Close')}
    onButtonPress={onCloseButtonPress}
  />
);
