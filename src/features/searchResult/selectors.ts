/*
 * Gives other code its view of the search state: `resultListSelector` makes a selector for any
 * list key, as the saga needs in its loop, and the constants below are ready-made ones for a known
 * list.
 */
import type { RootState } from '@/store/rootReducer';

import type { ResultListKey } from './records';

export const resultListSelector = (key: ResultListKey) => (state: RootState) => state.searchResult[key];
export const recommendedWomenSelector = resultListSelector('recommendedWomen');
export const newestLoginWomenSelector = resultListSelector('newestLoginWomen');
export const newestRegisteredWomenSelector = resultListSelector('newestRegisteredWomen');
export const recommendedMenSelector = resultListSelector('recommendedMen');
export const newestLoginMenSelector = resultListSelector('newestLoginMen');
export const goldAndVipMenSelector = resultListSelector('goldAndVipMen');
/**
 * Falls back to 2, the reducer's own starting value, when the state has no number.
 */
export const searchResultNumColumnsSelector = (state: RootState) =>
  state.searchResult.searchResultNumColumns ?? 2;
export const hadLivesSelector = (state: RootState) => state.searchResult.hadLives;
