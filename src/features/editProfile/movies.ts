/** Which of the own movies count. */
import { ReviewStatus } from '@/api/reviewStatus';

const shownStates: readonly string[] = [ReviewStatus.Accepted, ReviewStatus.Pending, ReviewStatus.Rejected];

/** The service knows a movie by its place among these. */
export const shownMovies = <Movie extends { approvableStatus: string }>(movies: readonly Movie[] = []) =>
  movies.filter(({ approvableStatus }) => shownStates.includes(approvableStatus));
