/*
 * Stacks the sections of the profile in one scroller and keeps their data fresh. The profile is
 * requested each time the screen gains focus, and once more when a change of tags is reported.
 * Three helpers beside the scroller watch flags in the store: one covers the screen during
 * updates, one shows a toast, and one shows an indicator when fetching takes long. The sections
 * get no props and look after their own data.
 */
import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useCallback, useEffect, useState } from 'react';

import { Gender } from '@/api/gender';
import { isJapan } from '@/api/servers';
import { BottomIndicator } from '@/components/BottomIndicator/BottomIndicator';
import { ToastWhenDone } from '@/components/CompletionToast/ToastWhenDone';
import { DarkIndicator } from '@/components/DarkIndicator/DarkIndicator';
import { GoBackCloseButton } from '@/components/GoBackCloseButton/GoBackCloseButton';
import { useNews } from '@/components/useNews';
import { fetchMyProfileRequested } from '@/features/editProfile/actions';
import {
  editProfileFetchRequestingSelector,
  editProfileUpdateRequestingSelector,
  editProfileUploadingTextSelector,
  isChangeUnseenSelector,
} from '@/features/editProfile/selectors';
import { isChangedSelector } from '@/features/genreList/selectors';
import { KarteView } from '@/features/karte/views';
import { myProfileGenderSelector } from '@/features/mainUserProfile/selectors';
import { countrySelector } from '@/features/welcome/selectors';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useKarteTracking } from '@/widgets/hooks/useKarteTracking';

import { CheckProfileView } from './CheckProfileView';
import { AppealTagView } from './AppealTagView';
import { editorHeader } from './header';
import { AppealMovieView } from './media/AppealMovieView';
import { MainImageView } from './media/MainImageView';
import { RawImageView } from './media/RawImageView';
import { SubImageView } from './media/SubImageView';
import { SetupProfileView } from './SetupProfileView';
import { StyledDivider, StyledScreen, StyledScroller } from './styles';
import { TestId } from './testId';
import { TweetView } from './TweetView';

/** Covers everything while pictures and movies are on their way. */
function Busy() {
  // Either sign is enough: a text for an upload keeps the cover up even when no update is flagged.
  const isUpdating = useAppSelector(editProfileUpdateRequestingSelector);
  const text = useAppSelector(editProfileUploadingTextSelector);
  return <DarkIndicator loading={isUpdating || Boolean(text)} text={text} />;
}

/** Pictures and movies that have changed speak for themselves, unless the profile doesn't come back with them. */
const SavedUnseen = () => (
  <ToastWhenDone
    isDone={useAppSelector(isChangeUnseenSelector)}
    message={t('editUserProfile.toastText.Saved')}
  />
);

/** What comes back at once needs no sign of waiting. */
const patienceMs = 400;

/**
 * Follows the fetching flag with a delay. An answer after 250 ms clears the timer before it fires,
 * so nothing shows; one after 900 ms leaves the indicator up from 400 to 900.
 */
function Loading() {
  const isFetching = useAppSelector(editProfileFetchRequestingSelector);
  const [isLong, setLong] = useState(false);
  useEffect(() => {
    if (!isFetching) return undefined;
    // The last argument is what setTimeout passes on, so this calls setLong(true).
    const timer = setTimeout(setLong, patienceMs, true);
    // Runs when fetching ends and on unmounting. Clearing the timer keeps a late one from showing
    // the indicator with nothing under way, and resetting the flag makes the next fetch wait its
    // full time again.
    return () => {
      clearTimeout(timer);
      setLong(false);
    };
  }, [isFetching]);
  return <BottomIndicator loading={isLong} />;
}

/** The home of profile editing: every part of the profile, one press away from being changed. */
export function EditUserProfile() {
  const dispatch = useAppDispatch();
  useKarteTracking(KarteView.profileEdit);
  // Has to keep its identity between renders, as both effects below depend on it: a new function
  // each time would request the profile after every render. The void makes it return nothing,
  // since a focus effect takes a returned value for its cleanup.
  const fetch = useCallback(() => void dispatch(fetchMyProfileRequested()), [dispatch]);
  // Runs on the first showing and again on each return from an editor, so that what was changed
  // there is read back.
  useFocusEffect(fetch);
  // Whoever comes back from the tags may be here before the last press there has its answer.
  const isTagNew = useNews(useAppSelector(isChangedSelector), useIsFocused());
  // Acts only when isTagNew turns true; its turning false runs the effect without a request.
  useEffect(() => {
    if (isTagNew) fetch();
  }, [isTagNew, fetch]);
  // Of a member whose country isn't known yet, too.
  const isInJapan = isJapan(useAppSelector(countrySelector));
  // Both conditions must hold. The flag governs the raw image section as well as the movie, each
  // together with its divider, so that no double line is left when they are absent.
  const hasMovies = useAppSelector(myProfileGenderSelector) === Gender.Woman && isInJapan;
  return (
    <StyledScreen>
      <StyledScroller testID={TestId.Wrapper}>
        <StyledDivider />
        <CheckProfileView />
        <StyledDivider />
        <MainImageView />
        {hasMovies && (
          <>
            <StyledDivider />
            <RawImageView />
          </>
        )}
        <StyledDivider />
        <SubImageView />
        {hasMovies && (
          <>
            <StyledDivider />
            <AppealMovieView />
          </>
        )}
        <StyledDivider />
        <AppealTagView />
        <StyledDivider />
        <TweetView />
        <StyledDivider />
        <SetupProfileView />
      </StyledScroller>
      <SavedUnseen />
      <Loading />
      <Busy />
    </StyledScreen>
  );
}

/**
 * editorHeader gives back a function, hence the second pair of brackets to get the options
 * themselves.
 */
export const EditUserProfileOptions = (): NativeStackNavigationOptions => ({
  ...editorHeader('editUserProfile.navigationHeaderTitle.EditUserProfile')(),
  // Comes after the spread, so it replaces any left button among the shared options.
  headerLeft: () => <GoBackCloseButton testID={TestId.Close} />,
});
