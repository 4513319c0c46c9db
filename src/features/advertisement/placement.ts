import type { AdsDictionary, Advertisement } from './records';

/** The advertisements in their order, each with the key by which the service knows it. */
export const convertFetchedAdvertisements = (ads: AdsDictionary): Advertisement[] =>
  Object.entries(ads)
    .map(([advertiseKey, ad]) => ({ ...ad, advertiseKey }))
    .sort((one, other) => one.sortOrder - other.sortOrder);

export const guardAdvertisementItemInUserList = (item: object): item is Advertisement =>
  'advertiseKey' in item;

/** Puts each advertisement into its place on every page of a list. */
export function mergeAdvertisementToUserList<Member extends object>(
  members: readonly Member[],
  ads: readonly Advertisement[],
  pageSize: number,
): readonly (Member | Advertisement)[] {
  if (ads.length === 0 || !(pageSize > 0)) return members;
  const merged: (Member | Advertisement)[] = [];
  for (let start = 0; start < members.length; start += pageSize) {
    const page: (Member | Advertisement)[] = members.slice(start, start + pageSize);
    const { length } = page;
    for (const ad of ads) {
      if (ad.sortOrder > 0 && ad.sortOrder <= length) page.splice(ad.sortOrder - 1, 0, ad);
    }
    merged.push(...page);
  }
  return merged;
}
