import blackOrWhite from '@assets/icons/meet-up-post/black-or-white.webp';
import illustrationMan from '@assets/icons/meet-up-post/copyrighted-illustration-man.webp';
import illustrationWoman from '@assets/icons/meet-up-post/copyrighted-illustration-woman.webp';
import excessiveProcessing from '@assets/icons/meet-up-post/excessive-processing.webp';
import otherThanYouMan from '@assets/icons/meet-up-post/other-than-you-man.webp';
import otherThanYouWoman from '@assets/icons/meet-up-post/other-than-you-woman.webp';
import personalInformation from '@assets/icons/meet-up-post/personal-information.webp';

import { Gender } from '@/api/gender';
import { ExamplesCard, type Example } from '@/components/ExamplesCard/ExamplesCard';
import { t } from '@/localization/translate';

import { TestId } from './testId';

const forMen: readonly (readonly Example[])[] = [
  [
    [blackOrWhite, 'BlackOrWhite'],
    [illustrationMan, 'CopyrightedIllustration'],
  ],
  [
    [personalInformation, 'PersonalInformation'],
    [otherThanYouMan, 'OtherThanYou'],
  ],
];
const forWomen: readonly (readonly Example[])[] = [
  [
    [blackOrWhite, 'BlackOrWhite'],
    [personalInformation, 'PersonalInformation'],
  ],
  [
    [otherThanYouWoman, 'OtherThanYou'],
    [illustrationWoman, 'CopyrightedIllustration'],
    [excessiveProcessing, 'ExcessiveProcessing'],
  ],
];

const text = (key: string) => t(`meetUpPost.pictureExampleModal.${key}`);

interface PictureExampleModalProps {
  visible: boolean;
  gender: Gender | undefined;
  onBackdropPress: () => void;
  onUploadButtonPress: () => void;
  /** Called once it has gone. */
  onHidden: () => void;
}

/** Which photos not to send with a post, before one is chosen. */
export const PictureExampleModal = ({
  visible,
  gender,
  onBackdropPress,
  onUploadButtonPress,
  onHidden,
}: PictureExampleModalProps) => (
  <ExamplesCard
    bad
    visible={visible}
    title={text('Title')}
    text={text}
    rows={gender === Gender.Man ? forMen : forWomen}
    rowTestID={gender === Gender.Man ? TestId.PictureExampleModalForMan : undefined}
    note={`${text('NotesTitle')}\n${text('Notes')}`}
    buttonText={text('Upload')}
    onBackdropPress={onBackdropPress}
    onButtonPress={onUploadButtonPress}
    onHidden={onHidden}
    testID={TestId.UploadAPictureButtonOnModal}
  />
);
