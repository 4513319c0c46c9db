/*
 * Shows the member's main picture with a mark in its corner, and turns a press into what fits the
 * picture's state: picking one, looking at it, or a sheet of choices. The picture comes from the
 * store, while local state holds the enlarged preview. Picking runs through useGuide: pickFor
 * takes the target, and the callback given to the hook receives one and opens the picker with a
 * handler from sendPicture. The guide object fills the props of LearnModalView that aren't set
 * here.
 */
import { useState } from 'react';
import styled from 'styled-components/native';

import editBadge from '@assets/icons/edit_profile/edit.webp';
import reviewingBadge from '@assets/icons/edit_profile/reviewing.webp';

import { Gender } from '@/api/gender';
import { ReviewStatus } from '@/api/reviewStatus';
import {
  ConfirmImageModal,
  initialConfirmImageProps,
} from '@/components/ConfirmImageModal/ConfirmImageModal';
import { fittedFontSize } from '@/components/fittedFontSize';
import { ImageBackground } from '@/components/ImageBackground/ImageBackground';
import { openImagePickerActionSheet } from '@/components/imagePicker/imagePicker';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { deleteAllImages } from '@/features/editProfile/actions';
import { getAcceptedImageUri, isBlanked, mainPictureOf } from '@/features/editProfile/pictures';
import { myProfileSelector } from '@/features/editProfile/selectors';
import { mainImageSelector } from '@/features/mainUserProfile/selectors';
import {
  editProfileLearnFemaleMainSource,
  editProfileLearnMaleMainSource,
} from '@/localization/localizedImages';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';

import { margin } from '../styles';
import { TestId } from '../testId';
import { chooseAction } from './chooseAction';
import { LearnModalView } from './LearnModalView';
import { StyledMediaSection, StyledPicture } from './styles';
import { Heading, Learn, reviewText } from './Tiles';
import { useGuide } from './useGuide';
import { onceKnown, sendPicture, useOwnAvatar } from './useMedia';

const StyledMainPicture = styled(Pressable)`
  aspect-ratio: 1;
  margin: 0 ${margin}px;
  border-radius: ${8 * unit}px;
  overflow: hidden;
  background-color: ${theme.colors.backgroundGray.hex};
`;

/**
 * The height follows from the width at 26 to 9, so 70 units wide gives about 24.2 units high. The
 * paddings of 7 and 22 units leave 41 of the 70 for the words, which is the number markRoom holds;
 * change them together.
 */
const StyledMark = styled(ImageBackground)`
  position: absolute;
  right: ${8 * unit}px;
  bottom: ${8 * unit}px;
  width: ${70 * unit}px;
  height: ${(70 * unit * 9) / 26}px;
  justify-content: center;
  padding: 0 ${7 * unit}px 0 ${22 * unit}px;
`;

/** What the picture's icon leaves of its width. */
const markRoom = 41 * unit;

const StyledMarkText = styled(Text)`
  color: ${theme.colors.white.hex};
  font-weight: ${theme.fontWeights.bold.numerical};
  text-align: center;
`;

const text = (key: string) => t(`editUserProfile.mainImage.${key}`);

/** The picture that others see first. */
export function MainImageView() {
  const dispatch = useAppDispatch();
  const profile = useAppSelector(myProfileSelector);
  // Stands in as long as there is no profile to edit; it comes from another part of the store than
  // the profile does.
  const shownOnMyPage = useAppSelector(mainImageSelector)?.uri;
  const avatar = useOwnAvatar();
  const [preview, setPreview] = useState(initialConfirmImageProps);
  // The handler is made from the target before the picker opens, so the place is settled before a
  // picture is picked. Both callbacks of the picker get the same handler.
  const { read, pickFor, guide } = useGuide((target) => {
    const send = sendPicture(target);
    openImagePickerActionSheet(send, send, true);
  });

  const main = mainPictureOf(profile?.profileImages);
  // A blanked picture still has a record with a sortOrder, yet counts here as no picture.
  const isUsable = main !== undefined && !isBlanked(main);
  const isPending = main?.approvableStatus === ReviewStatus.Pending;
  // With a profile but no usable main picture this is false, and the avatar is drawn. It doesn't
  // fall back to shownOnMyPage then, since that would show a picture the loaded profile no longer
  // offers.
  const uri = profile ? isUsable && getAcceptedImageUri(main) : shownOnMyPage;

  const mark = isPending ? t('editUserProfile.Reviewing') : text('Change');

  // Without any main picture the slot is undefined; a blanked one still passes its own sortOrder
  // as the target.
  const replace = () => pickFor({ slot: main?.sortOrder });
  // Takes the stored value itself, not getAcceptedImageUri as the tile does, and leaves the
  // preview closed when that value is missing or empty.
  const show = () =>
    setPreview({ imageSource: main?.image.value ?? '', canSave: false, visible: Boolean(main?.image.value) });
  const askToDeleteAll = () =>
    showAlert(
      text('deleteAllImageAlert.Title'),
      undefined,
      [
        { text: text('deleteAllImageAlert.Cancel'), style: 'cancel' },
        {
          text: text('deleteAllImageAlert.Delete'),
          style: 'destructive',
          // The deletion starts only here; the cancel button has no handler, and opening the alert
          // changes nothing.
          onPress: () => dispatch(deleteAllImages(t('editUserProfile.darkIndicatorText.Delete'))),
        },
      ],
      { cancelable: true },
    );
  // The order of the checks matters. An unusable picture leads to picking whatever its review
  // status, and a pending one can only be looked at, so neither reaches the sheet that offers
  // replacing and deleting. A usable picture that was rejected isn't pending and does get the
  // sheet.
  const press = () => {
    if (!isUsable) return replace();
    if (isPending) return show();
    chooseAction(
      text('actionSheet.Title'),
      [
        { text: text('actionSheet.Confirm'), run: show },
        { text: text('actionSheet.Edit'), run: replace },
        { text: text('actionSheet.DeleteAllImage'), run: askToDeleteAll, isDestructive: true },
      ],
      text('actionSheet.Cancel'),
    );
  };

  // Any sex but Gender.Man gets the female guide picture, and so does a profile that isn't there
  // yet.
  return (
    <StyledMediaSection>
      <Heading title={text('Title')} caption={text('Caption')} />
      <StyledMainPicture
        testID={TestId.EditMainImage}
        accessibilityLabel={[text('Title'), reviewText(main?.approvableStatus)].filter(Boolean).join(', ')}
        onPress={() => onceKnown(press)}
      >
        <StyledPicture source={uri ? { uri } : avatar} resizeMode="cover" />
        <StyledMark source={isPending ? reviewingBadge : editBadge} resizeMode="contain">
          <StyledMarkText
            numberOfLines={1}
            style={{ fontSize: fittedFontSize(mark, markRoom, theme.fontSizes.small.pixels) }}
          >
            {mark}
          </StyledMarkText>
        </StyledMark>
      </StyledMainPicture>
      <Learn testID={TestId.MainImageLearn} text={text('Learn')} onPress={read} />
      <LearnModalView
        {...guide}
        name={text('Learn')}
        picture={
          profile?.sex === Gender.Man ? editProfileLearnMaleMainSource : editProfileLearnFemaleMainSource
        }
        testID="MainImageLearnModalWrapper"
      />
      <ConfirmImageModal {...preview} onClose={() => setPreview({ ...preview, visible: false })} />
    </StyledMediaSection>
  );
}
