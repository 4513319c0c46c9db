/*
 * Reads the slice `instantDates` out of the root state. The selectors go through `part`, so a move
 * of the slice is a change in one place. They hand out what the state holds without deriving
 * anything, so a result keeps its identity until the reducer replaces it.
 */
import type { RootState } from '@/store/rootReducer';

const part = (state: RootState) => state.meetUpReducer.instantDates;

/**
 * Undefined before anything is known, and without `count` while the number for the prefecture is
 * missing.
 */
export const instantDateBaseInfoSelector = (state: RootState) => part(state).instantDateBaseInfo;
export const instantDateBaseInfoRequestingSelector = (state: RootState) =>
  part(state).instantDateBaseInfoRequesting;
export const instantDateBaseInfoFailedSelector = (state: RootState) => part(state).instantDateBaseInfoFailed;
export const instantDatePrefecturesSelector = (state: RootState) => part(state).instantDatePrefectures;
export const instantDatePrefecturesRequestingSelector = (state: RootState) =>
  part(state).instantDatePrefecturesRequesting;
export const instantDatePrefectureIdSelector = (state: RootState) => part(state).instantDatePrefectureId;
/**
 * Undefined means not fetched yet or cleared by a post; that no offer runs is said by
 * `instantDate: null` inside.
 */
export const instantDateMeSelector = (state: RootState) => part(state).instantDateMe;
export const fetchInstantDateMeRequestingSelector = (state: RootState) =>
  part(state).fetchInstantDateMeRequesting;
export const fetchInstantDateMeFailedSelector = (state: RootState) => part(state).fetchInstantDateMeFailed;
export const instantDatePaymentInfoSelector = (state: RootState) => part(state).instantDatePaymentInfo;
export const fetchInstantDatePaymentInfoRequestingSelector = (state: RootState) =>
  part(state).fetchInstantDatePaymentInfoRequesting;
export const postInstantDateRequestingSelector = (state: RootState) => part(state).postInstantDateRequesting;
export const postInstantDateSucceededSelector = (state: RootState) => part(state).postInstantDateSucceeded;
export const endInstantDateRequestingSelector = (state: RootState) => part(state).endInstantDateRequesting;
export const endInstantDateSucceededSelector = (state: RootState) => part(state).endInstantDateSucceeded;
