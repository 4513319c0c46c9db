/*
 * Lists the pictures beside the main one after a tile for adding, and lets the member view,
 * replace, arrange or delete each. Presses on the tiles pass through onceThereIsMain, which waits
 * for onceKnown and then insists on a main picture. Adding and replacing share one useGuide flow
 * and differ only in the target: an empty one adds, one with a slot replaces. The viewer is local
 * state; the pictures themselves come from the store.
 */
import { useState } from 'react';

import { Gender } from '@/api/gender';
import {
  ConfirmImageModal,
  initialConfirmImageProps,
} from '@/components/ConfirmImageModal/ConfirmImageModal';
import { openImagePickerActionSheet } from '@/components/imagePicker/imagePicker';
import { deleteProfileImage } from '@/features/editProfile/actions';
import { getAcceptedImageUri, hasMainPicture, parseSubImages } from '@/features/editProfile/pictures';
import type { ProfileImage } from '@/features/editProfile/records';
import { myProfileSelector } from '@/features/editProfile/selectors';
import {
  editProfileLearnFemaleSubSource,
  editProfileLearnMaleSubSource,
} from '@/localization/localizedImages';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { TestId } from '../testId';
import { chooseAction } from './chooseAction';
import { LearnModalView } from './LearnModalView';
import { StyledMediaSection } from './styles';
import { AddTile, Heading, Learn, MediaTile, Tiles } from './Tiles';
import { useGuide } from './useGuide';
import { onceKnown, sendPicture, useOwnAvatar } from './useMedia';

const text = (key: string) => t(`editUserProfile.subImage.${key}`);

/** The pictures beside the main one. */
export function SubImageView() {
  const dispatch = useAppDispatch();
  const profile = useAppSelector(myProfileSelector);
  const avatar = useOwnAvatar();
  const [viewer, setViewer] = useState(initialConfirmImageProps);
  // The target arrives as an argument and is bound into the handler before the picker opens. So a
  // list that changes while the member is choosing can't redirect the picture to another place.
  const { read, pickFor, guide } = useGuide((target) => {
    const send = sendPicture(target);
    openImagePickerActionSheet(send, send, true);
  });

  const pictures = profile?.profileImages;
  // The main picture is looked for inside onceKnown, not before it; otherwise a profile that
  // hasn't loaded would wrongly bring up the alert about a missing main picture.
  const onceThereIsMain = (act: () => void) =>
    onceKnown(() =>
      hasMainPicture(pictures) ? act() : showAlert(t('editUserProfile.subImageAlertWhenNoImages')),
    );
  // Everything that changes or arranges a picture goes by its sortOrder, never by its position in
  // the row. With slots 0 and 3 filled, the first tile is called photo 1 but its target is slot 3.
  const press = (picture: ProfileImage) => {
    const { sortOrder } = picture;
    const uri = getAcceptedImageUri(picture);
    chooseAction(
      text('actionSheet.Title'),
      [
        {
          text: text('actionSheet.Confirm'),
          // Without an accepted address, choosing this closes the sheet and opens nothing.
          run: () => uri && setViewer({ imageSource: uri, canSave: false, visible: true }),
        },
        { text: text('actionSheet.Edit'), run: () => pickFor({ slot: sortOrder }) },
        {
          text: text('actionSheet.DisplaySettings'),
          // The settings screen gets the sortOrder alone, so it has to find the picture for
          // itself.
          run: () => navigateTo(RouteName.SubImageDisplaySetting, { targetSortOrder: sortOrder }),
        },
        {
          text: text('actionSheet.Delete'),
          // Deletes at once, with no second question, unlike the deletion of all images from the
          // main picture.
          run: () => dispatch(deleteProfileImage(sortOrder, t('editUserProfile.darkIndicatorText.Delete'))),
          isDestructive: true,
        },
      ],
      text('actionSheet.Cancel'),
    );
  };

  // The add tile stays first however many pictures there are. Any sex but Gender.Man, and a
  // missing profile, get the female guide picture.
  return (
    <StyledMediaSection>
      <Heading title={text('Title')} caption={text('Caption')} />
      <Tiles>
        <AddTile
          testID={TestId.AddSubImage}
          name={text('Add')}
          onPress={() => onceThereIsMain(() => pickFor({}))}
        />
        {parseSubImages(pictures).map((picture, index) => {
          // The number in a tile's name counts from 1 in the order parseSubImages returns, so it
          // shifts when an earlier picture goes. The key is the picture's id, which lets a tile
          // keep its identity through such shifts.
          const uri = getAcceptedImageUri(picture);
          return (
            <MediaTile
              key={picture.id}
              testID={TestId.EditSubImage}
              name={t('profileDetail.media.Photo', { number: index + 1 })}
              source={uri ? { uri } : avatar}
              status={picture.approvableStatus}
              onPress={() => onceThereIsMain(() => press(picture))}
            />
          );
        })}
      </Tiles>
      <Learn testID={TestId.SubImageLearn} text={text('Learn')} onPress={read} />
      <LearnModalView
        {...guide}
        name={text('Learn')}
        picture={
          profile?.sex === Gender.Man ? editProfileLearnMaleSubSource : editProfileLearnFemaleSubSource
        }
        testID="SubImageLearnModalWrapper"
      />
      <ConfirmImageModal {...viewer} onClose={() => setViewer({ ...viewer, visible: false })} />
    </StyledMediaSection>
  );
}
