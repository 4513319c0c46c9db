import type { RootState } from '@/store/rootReducer';

export const showSelector = (state: RootState) => state.genreList.showOnboarding;
export const genresSelector = (state: RootState) => state.genreList.genres;
/** Whether the member shows the genre, if the list knows it. */
export const registeredSelector = (genreId: number) => (state: RootState) =>
  state.genreList.genres?.find(({ id }) => id === genreId)?.registered;
export const pickUpGenresSelector = (state: RootState) => state.genreList.pickUpGenres;
export const requestingSelector = (state: RootState) => state.genreList.requesting;
export const failedSelector = (state: RootState) => state.genreList.failed;
export const joinRequestingSelector = (state: RootState) => state.genreList.joinRequesting;
export const leaveRequestingSelector = (state: RootState) => state.genreList.leaveRequesting;
/** The member has put a tag on the profile, or taken one away. */
export const isChangedSelector = (state: RootState) =>
  state.genreList.joinSucceeded || state.genreList.leaveSucceeded;
