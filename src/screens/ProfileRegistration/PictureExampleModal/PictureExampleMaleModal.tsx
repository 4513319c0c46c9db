import blackOrWhite from '@assets/icons/profile-registration/black-or-white.webp';
import copyrightedIllustration from '@assets/icons/profile-registration/copyrighted-illustration.webp';
import landscape from '@assets/icons/profile-registration/landscape.webp';
import multiplePeople from '@assets/icons/profile-registration/multiple-people-male.webp';
import notRelatedToYou from '@assets/icons/profile-registration/not-related-to-you.webp';
import otherThanHuman from '@assets/icons/profile-registration/other-than-human-man.webp';

import { ExamplesCard } from '@/components/ExamplesCard/ExamplesCard';
import { t } from '@/localization/translate';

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

const text = (key: string) => t(`profileRegistration.pictureRegistration.pictureExampleModal.${key}`);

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
    title={text('ExampleOfBadPictures')}
    text={text}
    rows={rows}
    note={text('ExplanatoryNoteMale')}
    buttonText={text('Close')}
    onButtonPress={onCloseButtonPress}
  />
);
