/** What a list is for; it decides the form in which a tap is reported. */
export const SelectableListDataType = {
  SelectCountry: 'SelectCountry',
  SearchFilter: 'SearchFilter',
  Registration: 'Registration',
  OtherProfileRegistration: 'OtherProfileRegistration',
  MeetUpPost: 'MeetUpPost',
  InstantDatePost: 'InstantDatePost',
  EditProfile: 'EditProfile',
  Memo: 'Memo',
  BulletinBoardNumberOfPeople: 'BulletinBoardNumberOfPeople',
} as const;
export type SelectableListDataType = (typeof SelectableListDataType)[keyof typeof SelectableListDataType];

export interface SelectableOption {
  id: number | string;
  name: string;
  isSelected?: boolean;
  sort_order?: number | null;
  sortOrder?: number | null;
}

/** Options in order, or keyed by whatever the screen keys them by. */
export type OptionSource<T extends SelectableOption> = readonly T[] | Readonly<Record<string, T>>;

const bySortKeys = (a: SelectableOption, b: SelectableOption): number =>
  compare(a.sort_order, b.sort_order) || compare(a.sortOrder, b.sortOrder);

function compare(a: number | null | undefined, b: number | null | undefined): number {
  const [left, right] = [a ?? Infinity, b ?? Infinity];
  return left === right ? 0 : left - right;
}

/** The rows in the order in which they are shown: by their sort keys, then by rising id. */
export function rowsOf<T extends SelectableOption>(data: OptionSource<T> | null | undefined): T[] {
  // An object lists whole numbers in rising order and holds one record for each id: the last one given.
  const byId: Record<string, T> = {};
  for (const option of Object.values<T>(data ?? {})) byId[option.id] = option;
  return Object.values(byId).sort(bySortKeys);
}

/** Whether a further row may be ticked. */
export const acceptsMore = (rows: readonly SelectableOption[], limit: number | undefined): boolean =>
  !limit || rows.filter((row) => row.isSelected).length < limit;
