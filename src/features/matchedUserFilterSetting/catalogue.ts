import { Gender } from '@/api/gender';
import { t } from '@/localization/translate';

import { SearchFilterOptionsId as Id } from './records';

export interface FilterItem {
  id: Id;
  itemName: string;
  renderType: 'Toggle' | 'Dropdown';
  /** Whether at most one option may be chosen; null where there are no options. */
  isSingleOption: boolean | null;
  isRangePicker?: boolean;
  /** Who may narrow by it; everybody without it. */
  gender?: Gender;
  /** Men need the gold plan or VIP for it. */
  goldVip?: boolean;
  /** Women need the plus membership for it. */
  quorelPlus?: boolean;
}

const kinds = {
  toggle: { renderType: 'Toggle', isSingleOption: null },
  range: { renderType: 'Dropdown', isSingleOption: false, isRangePicker: true },
  anyOf: { renderType: 'Dropdown', isSingleOption: false },
  oneOf: { renderType: 'Dropdown', isSingleOption: true },
} as const;

const forPlans = { goldVip: true, quorelPlus: true };

// Names are looked up at each reading, so that they follow the language.
const item = (
  kind: keyof typeof kinds,
  id: Id,
  name: string,
  gates: Pick<FilterItem, 'gender' | 'goldVip' | 'quorelPlus'> = {},
): FilterItem => ({
  id,
  get itemName() {
    return t(`messageFilters.${name}`);
  },
  ...kinds[kind],
  ...gates,
});

/** All that the Talk tab's lists can be narrowed by, in the order in which they are offered. */
export const filterItems: readonly FilterItem[] = [
  item('toggle', Id.CanDateToday, 'MeetToday'),
  item('toggle', Id.Online, 'Online', forPlans),
  item('range', Id.Age, 'Age'),
  item('anyOf', Id.LivesIn, 'LivesIn', forPlans),
  item('anyOf', Id.AnnualIncome, 'AnnualIncome', { gender: Gender.Woman, quorelPlus: true }),
  item('range', Id.Height, 'Height', forPlans),
  item('anyOf', Id.BodyShape, 'BodyShape', forPlans),
  item('anyOf', Id.Occupation, 'Occupation', forPlans),
  item('oneOf', Id.LastLogin, 'LastLogin', forPlans),
  item('anyOf', Id.RequestsUntilYouMeet, 'RequestsUntilYouMeet', forPlans),
  item('anyOf', Id.Alcohol, 'DrinkingHabit', forPlans),
  item('anyOf', Id.Cigarette, 'SmokingHabit', forPlans),
  item('anyOf', Id.Children, 'Children', forPlans),
];
