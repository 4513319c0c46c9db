import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import type { ResultListKey } from '@/features/searchResult/records';
import { resultListSelector } from '@/features/searchResult/selectors';
import type { RootState } from '@/store/rootReducer';

const hour = 3_600_000;
const listsOfWomen: readonly ResultListKey[] = [
  'recommendedWomen',
  'newestRegisteredWomen',
  'newestLoginWomen',
];

/** Whether a list has to be fetched anew: it holds nobody, or what it holds has grown old. */
export function needToSearchResultFetchRequest(state: RootState, key: ResultListKey): boolean {
  if (state.foregroundValidation.isPear) return true;
  const { profiles, loadingAt } = resultListSelector(key)(state);
  if (!profiles.some((page) => page.length > 0)) return true;
  const isFresherWanted = !listsOfWomen.includes(key) || myProfileSelector(state)?.normalChargingMember;
  const maximumAge = isFresherWanted ? hour : 24 * hour;
  return loadingAt !== undefined && loadingAt < Date.now() - maximumAge;
}
