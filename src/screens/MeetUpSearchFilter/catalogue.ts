import { SearchFilterOptionsId as Id } from '@/features/searchFilter/filters';
import { t } from '@/localization/translate';

export interface MeetUpFilterItem {
  id: Id;
  itemName: string;
  isRangePicker?: boolean;
  isDatePicker?: boolean;
  /** Binds men only. */
  isOnlyForGoldMember: boolean;
  isSingleOption: boolean | null;
}

type Kind = Partial<Omit<MeetUpFilterItem, 'id' | 'itemName'>>;

// Titles are looked up at each reading, so that they follow the language.
const item = (id: Id, titleKey: string, kind: Kind = {}): MeetUpFilterItem => ({
  id,
  get itemName() {
    return t(`searchFilter.${titleKey}`);
  },
  isOnlyForGoldMember: false,
  isSingleOption: false,
  ...kind,
});

const section = (id: Id, titleKey: string, data: readonly MeetUpFilterItem[]) => ({
  id,
  get group() {
    return t(`searchFilter.${titleKey}.GroupName`);
  },
  data,
});

/** What the meet-up board can be narrowed by. */
export const meetUpSearchFilterData = [
  section(Id.BasicProfileGroup, 'basicProfile', [item(Id.Age, 'basicProfile.Age', { isRangePicker: true })]),
  section(Id.StatusGroup, 'status', [
    item(Id.FreeWriting, 'otherProfile.FreeWriting', { isOnlyForGoldMember: true, isSingleOption: null }),
    item(Id.MeetUpDate, 'status.MeetUpDate', { isRangePicker: true, isDatePicker: true }),
    item(Id.LivesIn, 'status.MeetUplocation'),
  ]),
];
