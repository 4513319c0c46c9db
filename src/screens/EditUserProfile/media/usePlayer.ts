/*
 * Keeps the movie and the player's visibility in one state, so that `play` sets them together in
 * one update.
 */
import { useState } from 'react';

import type { Movie } from './movies';

/** The player over the editing home, and the movie in it. */
export function usePlayer() {
  const [played, setPlayed] = useState({ isVisible: false, uri: '', poster: '' });
  return {
    play: ({ movie }: Movie) =>
      setPlayed({ isVisible: true, uri: movie.value, poster: movie.valueThumbnail }),
    player: {
      isVisible: played.isVisible,
      movieViewProps: {
        source: { uri: played.uri },
        poster: played.poster || undefined,
        canWatchMoviesForFree: false,
        // Changes the visibility alone: address and poster stay as they were until the next `play`
        // replaces them.
        onClose: () => setPlayed((last) => ({ ...last, isVisible: false })),
      },
    },
  };
}
