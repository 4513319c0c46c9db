/*
 * Remembers only the key of the chosen tile and looks the tile up in the current strip on each
 * render. So a movie that was locked gets its address as soon as the strip comes without the lock.
 */
import { useState } from 'react';

import { requestProfileMovieRequested } from '@/features/profileMovie/actions';
import { profileMovieSelector } from '@/features/profileMovie/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { offerMovie } from '@/widgets/MovieView/offerMovie';

import { uriOf, type StripItem } from './strip';

/** The movie that plays over the profile. One that is paid for opens at once, and begins when it may. */
export function useMovie(ownerId: number, strip: readonly StripItem[]) {
  const dispatch = useAppDispatch();
  const [key, play] = useState<string>();
  const request = useAppSelector(profileMovieSelector);
  const tile = strip.find((one) => one.key === key);
  const isUnlocked = Boolean(tile?.movie && !tile.lock);
  // Keeps the player open without an address while the request for this movie runs. If it ends and
  // the lock is still there, `isVisible` turns false again.
  const isUnlocking = request.isRequesting && request.id === tile?.movie?.id;
  return {
    play,
    choose({ key: chosen, movie, lock }: StripItem) {
      if (!movie || !lock) return play(chosen);
      offerMovie({
        onSubmit: () => {
          dispatch(requestProfileMovieRequested('profile', movie.id, ownerId, true));
          play(chosen);
        },
      });
    },
    isVisible: isUnlocked || isUnlocking,
    uri: isUnlocked ? tile?.movie?.uri : undefined,
    poster: isUnlocked ? uriOf(tile?.imageUrl) : undefined,
  };
}
