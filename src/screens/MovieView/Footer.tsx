/*
 * Shows the like button for the member in a gallery movie. On mounting it seeds the profile store
 * with what the gallery record knows about likes and the room, and FooterButton then gets the
 * user's ID and display data.
 */
import { useEffect, useEffectEvent } from 'react';

import { updateProfile } from '@/features/profileDetail/actions';
import { profileSelector } from '@/features/profileDetail/selectors';
import { TransitionSource } from '@/features/profileDetail/transitionSource';
import type { ProfileMovieGalleryRecord } from '@/features/profileMovies/records';
import { getState } from '@/store/instance';
import { useAppDispatch } from '@/store/hooks';
import { FooterButton } from '@/widgets/ProfileFooter/FooterButton';

/** Likes whom the movie shows. */
export function Footer({ movie }: { movie: ProfileMovieGalleryRecord }) {
  const dispatch = useAppDispatch();
  const { userId, name, age, city, gender, profileImageUrl } = movie.profile;
  // An effect event sees the current movie without becoming a dependency. A profile already in the
  // store is left alone, or the gallery's record would overwrite what is there.
  const begin = useEffectEvent(() => {
    // The gallery knows what stands between the two before the profile was ever opened.
    if (profileSelector(userId)(getState())) return;
    // The likes are turned into plain flags, so a missing one counts as false.
    const { incomingLike, outgoingLike, outgoingSuperLike, roomId } = movie;
    dispatch(
      updateProfile(userId, {
        gender,
        roomId,
        hasIncomingLike: Boolean(incomingLike),
        hasOutgoingLike: Boolean(outgoingLike),
        hasOutgoingSuperLike: Boolean(outgoingSuperLike),
      }),
    );
  });
  // Runs once per mount, after the first render.
  useEffect(() => begin(), []);
  return (
    <FooterButton
      userId={userId}
      displayName={name}
      age={age}
      city={city}
      mainImageUrl={profileImageUrl ? { uri: profileImageUrl } : undefined}
      transitionSource={TransitionSource.ProfileMovieGallery}
      hideDirectMessageButton
      isFullSizeButton={false}
      likeRateAtMovieView={movie.likeRate}
    />
  );
}
