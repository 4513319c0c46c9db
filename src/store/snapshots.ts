import { restoredRegistration } from '@/features/register/reducer';
import { restoredSchedule } from '@/features/schedule/reducer';
import { listHalves } from '@/features/searchResult/halves';
import { resultListKeys } from '@/features/searchResult/records';
import { restoredSearchResult } from '@/features/searchResult/reducer';
import { restoredUnlimitedFreeLike } from '@/features/unlimitedFreeLike/reducer';

import type { Halves } from './halves';
import type { RootState } from './rootReducer';

type SliceKey = keyof RootState;

interface SlicePlan<K extends SliceKey = SliceKey> {
  /**
   * Raised by whoever changes the shape of what is kept, from nothing to 2, 3 and so on: on members' phones the
   * slice then starts afresh. A field more, or one that is gone, needs none.
   */
  version?: number;
  /** Fields that go to the phone's secure storage instead of the plain one. */
  secrets?: readonly (keyof RootState[K] & string)[];
  /** Fields with a snapshot of their own, and its key. */
  apart?: Readonly<Partial<Record<keyof RootState[K] & string, string>>>;
  /** How those of them that grow long are cut, so that the first screen waits for its own part only. */
  halves?: Halves;
  /** Fields that live in memory only and start afresh with every run. */
  memoryOnly?: readonly (keyof RootState[K] & string)[];
  /** Puts right what a run that was cut short left behind, such as a flag of a request under way. */
  restored?: (slice: RootState[K]) => RootState[K];
}

/** The slices that outlive a run. */
export const plans: { [K in SliceKey]?: SlicePlan<K> } = {
  login: {
    secrets: ['token'],
    memoryOnly: ['requesting'],
    // Secure storage that refused to delete a token at the sign-out signs nobody in again.
    restored: (slice) => (slice.personalInfo ? slice : { ...slice, token: undefined }),
  },
  mainUserProfile: { memoryOnly: ['requesting', 'isOutdated'] },
  // They stand above and between members: the next start shows those of the last one in their place.
  advertisement: { memoryOnly: ['coming'] },
  profileRegistration: { memoryOnly: ['requesting', 'error', 'uploadProgress', 'bodyShapesMissing'] },
  editIcon: { memoryOnly: ['requesting', 'errorMessage'] },
  firstMatch: {},
  unlimitedFreeLike: {
    memoryOnly: ['remainingSec', 'requesting', 'failed'],
    restored: restoredUnlimitedFreeLike,
  },
  foregroundValidation: { memoryOnly: ['requesting', 'finished'] },
  friendInvitation: { memoryOnly: ['requesting'] },
  codePush: {},
  migration: {},
  register: {
    secrets: ['createToken', 'authToken'],
    memoryOnly: ['password', 'authenticationCode', 'requesting', 'failed', 'succeeded', 'failureMessage'],
    restored: restoredRegistration,
  },
  searchFilter: {
    apart: { selectedFilters: 'searchFilters' },
    memoryOnly: ['requesting', 'tempModalFilters'],
    // What was changed but not searched with ends with the run.
    restored: (slice) => ({ ...slice, tempSelectedFilters: slice.selectedFilters }),
  },
  // Whoever asked for a movie is gone with the run.
  profileMovie: { memoryOnly: ['isRequesting', 'viewType', 'id', 'succeeded'] },
  meetUpSelectedFilters: {
    apart: { selectedFilters: 'meetUpSelectedFilters' },
    memoryOnly: ['tempSelectedFilters', 'tempModalFilters'],
  },
  // Only the reminders that nobody has read yet.
  schedule: {
    memoryOnly: [
      'requesting',
      'failed',
      'succeeded',
      'question',
      'isKnown',
      'schedule',
      'appointmentReminds',
      'isVisibleAppointmentRemindsModal',
    ],
    restored: restoredSchedule,
  },
  searchResult: {
    // One entry for each list: a further page rewrites only its own.
    apart: Object.fromEntries(resultListKeys.map((key) => [key, `searchResult/${key}`])),
    halves: listHalves,
    restored: restoredSearchResult,
  },
  welcome: {
    restored: (slice) => ({ ...slice, example: { ...slice.example, isLoading: false } }),
  },
};
