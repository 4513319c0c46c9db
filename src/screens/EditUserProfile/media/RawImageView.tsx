/*
 * Offers one raw photo and one raw movie as two tiles, each an add tile while its place is empty
 * and a media tile afterwards. Each has its own useGuide flow, so the two guides open and pass on
 * their targets separately: the photo's ends in the picture picker, the movie's in
 * openSourceSheet. A press on a filled tile opens a sheet to view, replace or delete. Local state
 * holds the photo viewer and the explaining sheet, while usePlayer supplies the movie player.
 */
import { useState } from 'react';

import {
  ConfirmImageModal,
  initialConfirmImageProps,
} from '@/components/ConfirmImageModal/ConfirmImageModal';
import { openImagePickerActionSheet, SourceType } from '@/components/imagePicker/imagePicker';
import { deleteProfileImage } from '@/features/editProfile/actions';
import { getAcceptedImageUri, getRawMediaImageUri, hasMainPicture } from '@/features/editProfile/pictures';
import { myProfileSelector } from '@/features/editProfile/selectors';
import { myProfileSelector as shownProfileSelector } from '@/features/mainUserProfile/selectors';
import { appealMovieHelpSource, editProfileLearnFemaleSubSource } from '@/localization/localizedImages';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme } from '@/theme/theme';
import { MovieViewModal } from '@/widgets/MovieView/MovieView';

import { StyledCaption, StyledTitle } from '../styles';
import { TestId } from '../testId';
import { chooseAction } from './chooseAction';
import { LearnModalView } from './LearnModalView';
import { openMovieSheet, openSourceSheet } from './movies';
import { RawMediaGuide } from './RawMediaGuide';
import { StyledMediaHeading, StyledMediaSection, StyledPill, StyledTitleLine } from './styles';
import { AddTile, Learn, MediaTile, Tiles } from './Tiles';
import { useGuide } from './useGuide';
import { onceKnown, sendPicture, useOwnAvatar } from './useMedia';
import { usePlayer } from './usePlayer';

/** There is one of each, at this place. */
const slot = 0;

/**
 * The sheet titles come from the rawMedia texts, but the photo's entries borrow the words of the
 * other pictures through sheetText.
 */
const text = (key: string) => t(`rawMedia.editUserProfile.${key}`);
const sheetText = (key: string) => t(`editUserProfile.subImage.actionSheet.${key}`);

/** One photo and one movie straight from the camera, which show the member as she is. */
export function RawImageView() {
  const dispatch = useAppDispatch();
  // The empty object and the empty lists let the component render without a profile; it then shows
  // two add tiles.
  const { profileImages, profileRawImages = [] } = useAppSelector(myProfileSelector) ?? {};
  // Movies are read from the mainUserProfile state, photos from the editProfile state, so a change
  // to one selector's data doesn't move the other tile.
  const { rawMovies = [] } = useAppSelector(shownProfileSelector) ?? {};
  const avatar = useOwnAvatar();
  const [isExplained, setExplained] = useState(false);
  const [viewer, setViewer] = useState(initialConfirmImageProps);
  // The true given to sendPicture marks the upload as raw; the views for the main and the other
  // pictures leave it out.
  const photoGuide = useGuide((target) => {
    const send = sendPicture(target, true);
    openImagePickerActionSheet(send, send, true, SourceType.OpenPicker);
  });
  // The true makes openSourceSheet drop the library entry, so filming is the one source on offer.
  const movieFlow = useGuide((target) => openSourceSheet(target, true));
  const { play, player } = usePlayer();

  // Just the first of each list is used; an empty list gives undefined, which chooses the add tile
  // below.
  const [photo] = profileRawImages;
  const [movie] = rawMovies;
  // The tile's address comes from getRawMediaImageUri, while the viewer asks getAcceptedImageUri,
  // so one can be there without the other.
  const photoUri = getRawMediaImageUri(photo);
  const pressPhoto = () =>
    onceKnown(() => {
      // This comes first, so without a main picture neither adding nor the sheet can be reached.
      // The movie has no such condition.
      if (!hasMainPicture(profileImages)) return showAlert(t('editUserProfile.subImageAlertWhenNoImages'));
      if (!photo) return photoGuide.pickFor({});
      const uri = getAcceptedImageUri(photo);
      chooseAction(
        text('actionSheet.rawImage.Title'),
        [
          {
            text: sheetText('Confirm'),
            // Without an accepted address the entry stays in the sheet but choosing it does
            // nothing.
            run: () => uri && setViewer({ imageSource: uri, canSave: false, visible: true }),
          },
          { text: sheetText('Edit'), run: () => photoGuide.pickFor({ slot }) },
          {
            text: sheetText('Delete'),
            // The last argument marks the slot as one of the raw photos. Slot 0 alone wouldn't
            // tell them apart, as the same action also deletes ordinary pictures by their
            // sortOrder.
            run: () =>
              dispatch(deleteProfileImage(slot, t('editUserProfile.darkIndicatorText.Delete'), true)),
            isDestructive: true,
          },
        ],
        sheetText('Cancel'),
      );
    });
  // An empty target means a new movie. For a present one, openMovieSheet calls onReplace with {
  // movieId: movie.id }, which pickFor accepts as it is.
  const pressMovie = () =>
    onceKnown(() => {
      if (!movie) return movieFlow.pickFor({});
      openMovieSheet({
        title: text('actionSheet.rawMovie.Title'),
        id: movie.id,
        isRaw: true,
        onPlay: () => play(movie),
        onReplace: movieFlow.pickFor,
      });
    });
  const [photoName, movieName] = [text('actionSheet.rawImage.Title'), text('actionSheet.rawMovie.Title')];
  // A movie without a still gets no source at all, so its tile shows the plain background and not
  // the avatar that a photo falls back to.
  const still = movie?.movie.valueThumbnail;

  // The photo guide always shows the female picture, unlike the guides of the other sections,
  // which look at the profile's sex.
  return (
    <StyledMediaSection>
      <StyledMediaHeading>
        <StyledTitleLine>
          <StyledTitle>{text('Title')}</StyledTitle>
          <StyledPill $color={theme.colors.quorelPurple.hex}>{text('SelfCertification')}</StyledPill>
          <StyledPill $color={theme.colors.quorelPink.hex}>{text('GetCash')}</StyledPill>
        </StyledTitleLine>
        <StyledCaption>{text('Caption')}</StyledCaption>
      </StyledMediaHeading>
      <Tiles>
        {photo ? (
          <MediaTile
            testID={TestId.EditSubImage}
            name={photoName}
            source={photoUri ? { uri: photoUri } : avatar}
            status={photo.approvableStatus}
            onPress={pressPhoto}
          />
        ) : (
          <AddTile testID={TestId.AddSubImage} name={photoName} onPress={pressPhoto} />
        )}
        {movie ? (
          <MediaTile
            name={movieName}
            source={still ? { uri: still } : undefined}
            status={movie.approvableStatus}
            onPress={pressMovie}
          />
        ) : (
          <AddTile name={movieName} onPress={pressMovie} />
        )}
      </Tiles>
      <Learn text={text('LearnMore')} onPress={() => setExplained(true)} />
      <RawMediaGuide isVisible={isExplained} onDismiss={() => setExplained(false)} />
      <LearnModalView {...photoGuide.guide} name={photoName} picture={editProfileLearnFemaleSubSource} />
      <LearnModalView {...movieFlow.guide} name={movieName} picture={appealMovieHelpSource} />
      <ConfirmImageModal {...viewer} onClose={() => setViewer({ ...viewer, visible: false })} />
      <MovieViewModal {...player} />
    </StyledMediaSection>
  );
}
