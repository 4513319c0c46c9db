/**
 * Three lanes: the choices of the open picker, where a newer question replaces an older one; the profile, likewise;
 * and changes, which run to their end one after the other and are each followed by a look at the profile.
 */
import dayjs from 'dayjs';
import type { UnknownAction } from 'redux';
import { call, put, select, take } from 'typed-redux-saga';

import { refusalOf } from '@/api/envelope';
import type { Reply } from '@/api/reply';
import { makeSure } from '@/features/errorInterceptor/makeSure';
import { tellFailure } from '@/features/errorInterceptor/tellFailure';
import { askForMyProfile } from '@/features/mainUserProfile/askForMyProfile';
import { myProfileSelector as shownProfileSelector } from '@/features/mainUserProfile/selectors';
import { filtersFetchSucceeded } from '@/features/searchFilter/actions';
import { getProfileMasters, mastersByFilter, parseProfileMastersResponse } from '@/features/searchFilter/api';
import { SearchFilterOptionsId } from '@/features/searchFilter/filters';
import type { FilterOptions } from '@/features/searchFilter/records';
import { searchFiltersSelector } from '@/features/searchFilter/selectors';
import { t } from '@/localization/translate';
import { getState } from '@/store/instance';
import { EverydayFailure } from '@/workflow/everydayFailure';
import { inTurn, onLatest } from '@/workflow/watch';

import * as actions from './actions';
import { ActionType } from './actions';
import * as api from './api';
import { heldAfter, masterOf, profileFromRequestKey, shownIn } from './items';
import { shownMovies } from './movies';
import { initializeMultiSelectItems } from './multiSelect';
import { SelectProfileItemType as Item, type EditedProfile, type ProfileItemChoice } from './records';
import {
  birthdayIsHeld,
  choicesAreHeld,
  fileIsNew,
  filesAreGone,
  roleIsHeld,
  textIsHeld,
  type Proof,
} from './proofs';
import { areMediaKnownSelector, isChangingSelector, isStaleSelector, myProfileSelector } from './selectors';

type ActionOf<Creator extends (...args: never[]) => unknown> = ReturnType<Creator>;

/** Both forms of the own profile come from one reply, so that they never differ. */
function* lookAtProfile(quiet = false) {
  const reply = yield* askForMyProfile({ quiet });
  yield* put(actions.fetchMyProfileSuccess(api.parseMyProfileResponse(reply)));
}

export function* FetchMyProfileRequestedSaga({ after }: ActionOf<typeof actions.fetchMyProfileRequested>) {
  try {
    yield* lookAtProfile(after !== undefined);
  } catch (error) {
    if (after !== 'change') throw error;
    yield* lookAtProfile(true);
  }
}

const storedMasters: Partial<Record<Item, SearchFilterOptionsId>> = {
  [Item.DateConvenientDay]: SearchFilterOptionsId.DateConvenientDay,
  [Item.DateConvenientTime]: SearchFilterOptionsId.DateConvenientTime,
};

function* fetchMasters() {
  const reply = parseProfileMastersResponse(yield* call(getProfileMasters));
  const masters = mastersByFilter(reply.masters);
  yield* put(filtersFetchSucceeded(masters));
  return masters;
}

function* choicesOf(item: Item) {
  const path = masterOf(item);
  if (path) return api.parseChoicesResponse(yield* call(api.getChoices, path));
  const stored = storedMasters[item];
  if (!stored) return undefined;
  const masters = (yield* select(searchFiltersSelector)) ?? (yield* fetchMasters());
  return Object.values((masters[stored] ?? {}) as FilterOptions).map(
    ({ id, name }, index): ProfileItemChoice => ({
      id,
      name,
      enabled: true,
      non_select: false,
      sort_order: index,
    }),
  );
}

/** The profile with every change in it: what is ticked anew replaces what it holds. */
function* newestProfile() {
  while (yield* select(isChangingSelector)) yield* take(ActionType.ChangeAnswered);
  if (yield* select(isStaleSelector)) yield* lookAtProfile(true);
  return yield* select(myProfileSelector);
}

/** Closing the picker ends the waiting for its choices. */
export function* OpenProfileSelectorSaga(action: UnknownAction) {
  if (action.type !== ActionType.OpenProfileSelector) return;
  const { profileType: item, isDoneButtonVisible } = action as ActionOf<typeof actions.openProfileSelector>;
  const choices = yield* choicesOf(item);
  const current = isDoneButtonVisible ? (yield* newestProfile())?.[shownIn(item)] : undefined;
  // Areas bring their own.
  if (!choices) return;
  const ticked = Array.isArray(current)
    ? initializeMultiSelectItems(item, choices, current as string[])
    : undefined;
  yield* put(actions.setProfileSelectorItems(ticked ?? choices));
  if (ticked) {
    const selected = ticked.filter(({ isSelected }) => isSelected);
    yield* put(actions.selectProfileSelectorItem(selected, item));
  }
}

/** Sends a change. Where its answer is lost, the profile shows whether it was made. */
function* send(request: () => Promise<Reply>, proof: Proof | undefined) {
  const look = function* () {
    yield* lookAtProfile(true);
    return (yield* select(proof!)) || undefined;
  };
  yield* makeSure<unknown>(
    function* () {
      return api.parseSuccessResponse(yield* call(request));
    },
    proof && look,
    { where: t('unsure.where.Profile') },
  );
}

/** The profile that comes after it may get lost, so the change shows at once. */
function* save(
  request: () => Promise<Reply>,
  proof: Proof,
  held?: Partial<EditedProfile>,
  successCallback?: () => void,
) {
  yield* send(request, proof);
  yield* put(actions.changeAnswered());
  yield* put(actions.updateProfileSuccess(held));
  successCallback?.();
}

function* transfer(request: () => Promise<Reply>, proof: Proof | undefined, successCallback?: () => void) {
  yield* send(request, proof);
  yield* put(actions.changeAnswered());
  successCallback?.();
}

export const DoneProfileSelectorSaga = ({
  items,
  profileType,
}: ActionOf<typeof actions.doneProfileSelector>) => {
  const ids = items.map(({ id }) => id).join(',');
  return save(
    () => api.postProfile(profileFromRequestKey(profileType) ?? '', ids),
    choicesAreHeld(profileType, items),
    heldAfter(profileType, items),
  );
};
export const UpdateProfileSaga = ({ key, value, successCallback }: ActionOf<typeof actions.updateProfile>) =>
  // Other texts are reviewed first.
  save(
    () => api.postProfile(key, value),
    textIsHeld(key, value),
    key === 'name' ? { name: value } : undefined,
    successCallback,
  );
export const UpdateBirthdaySaga = ({ date, successCallback }: ActionOf<typeof actions.updateBirthday>) => {
  const birthday = dayjs(date).format('YYYY-MM-DD');
  const held = { birthday, age: dayjs().diff(birthday, 'year') };
  return save(() => api.postBirthday(birthday), birthdayIsHeld(birthday), held, successCallback);
};
export const UpdateProfileImageRoleSaga = ({
  targetSortOrder,
  targetRole,
}: ActionOf<typeof actions.updateProfileImageRole>) =>
  save(() => api.postImageRole(targetSortOrder, targetRole), roleIsHeld(targetSortOrder, targetRole));
export const UploadProfileImageSaga = ({
  base64,
  targetSortOrder,
  isRaw,
  successCallback,
}: ActionOf<typeof actions.uploadProfileImage>) =>
  transfer(
    () => api.postImage(base64, targetSortOrder, isRaw),
    fileIsNew(getState(), 'images', isRaw),
    successCallback,
  );
export function* DeleteProfileImageSaga({
  targetSortOrder: place,
  isRaw,
}: ActionOf<typeof actions.deleteProfileImage>) {
  const proof = filesAreGone(getState(), 'images', { isRaw, place });
  yield* transfer(() => api.postDeletion('images', place, isRaw), proof);
  yield* put(actions.imagesDeleted({ sortOrder: place, isRaw }));
}
export function* DeleteAllImagesSaga() {
  yield* transfer(api.postDeletionOfAllImages, filesAreGone(getState(), 'images'));
  yield* put(actions.imagesDeleted());
}

class MovieGone extends EverydayFailure {}

/** Another phone may have moved or deleted the movie meanwhile: the neighbour must not be hit. */
function* placeOfMovie(id: number, isRaw?: boolean) {
  yield* lookAtProfile();
  const { movies: all, rawMovies } = (yield* select(shownProfileSelector)) ?? {};
  const place = (isRaw ? (rawMovies ?? []) : shownMovies(all)).findIndex((movie) => movie.id === id);
  if (place < 0) throw new MovieGone();
  return place;
}

export function* UploadProfileMovieSaga({
  movie,
  replacedId,
  isRaw,
}: ActionOf<typeof actions.uploadProfileMovie>) {
  const place = replacedId === undefined ? undefined : yield* placeOfMovie(replacedId, isRaw);
  yield* transfer(() => api.postMovie(movie, place, isRaw), fileIsNew(getState(), 'movies', isRaw));
}
export function* DeleteProfileMovieSaga({ movieId, isRaw }: ActionOf<typeof actions.deleteProfileMovie>) {
  const place = yield* placeOfMovie(movieId, isRaw);
  const proof = filesAreGone(getState(), 'movies', { isRaw, id: movieId });
  yield* transfer(() => api.postDeletion('movies', place, isRaw), proof);
}

const changes = {
  [ActionType.DoneProfileSelector]: DoneProfileSelectorSaga,
  [ActionType.UpdateProfile]: UpdateProfileSaga,
  [ActionType.UpdateBirthday]: UpdateBirthdaySaga,
  [ActionType.UpdateProfileImageRole]: UpdateProfileImageRoleSaga,
  [ActionType.UploadProfileImage]: UploadProfileImageSaga,
  [ActionType.UploadProfileMovie]: UploadProfileMovieSaga,
  [ActionType.DeleteProfileImage]: DeleteProfileImageSaga,
  [ActionType.DeleteProfileMovie]: DeleteProfileMovieSaga,
  [ActionType.DeleteAllImages]: DeleteAllImagesSaga,
} as unknown as Record<string, (action: UnknownAction) => Generator<unknown, void>>;

export function* EditProfileFlowSaga(action: UnknownAction) {
  const change = changes[action.type];
  if (!change) return;
  try {
    yield* call(change, action);
  } catch (error) {
    yield* put(actions.changeAnswered());
    // The service may have refused because it knows the pictures by other places than the client.
    yield* put(actions.fetchMyProfileRequested('failure'));
    throw error;
  }
  yield* put(actions.fetchMyProfileRequested('change'));
}

export function* EditProfileSaga() {
  const { OpenProfileSelector, CloseProfileSelector, DoneProfileSelector } = ActionType;
  yield* onLatest([OpenProfileSelector, CloseProfileSelector, DoneProfileSelector], OpenProfileSelectorSaga, {
    failed: actions.profileSelectorFailed,
  });
  yield* onLatest(ActionType.FetchMyProfileRequested, FetchMyProfileRequestedSaga, {
    failed: (error, { after }) => {
      if (after === 'change') return actions.changeUnseen();
      // Otherwise the member sees the profile as it was, and waits for nothing.
      if (!after && !areMediaKnownSelector(getState())) tellFailure(error);
      return actions.requestFailed(refusalOf(error));
    },
  });
  yield* inTurn(Object.keys(changes), EditProfileFlowSaga, {
    failed: (error) => {
      tellFailure(error, error instanceof MovieGone ? t('editUserProfile.appealMovie.Gone') : undefined);
      return actions.requestFailed(refusalOf(error));
    },
  });
}
