/*
 * Holds, for each item, where its choices are listed, under which field it is sent and which
 * profile field shows it, and works out what the profile contains after a save. The lookups and
 * heldAfter read the same table, so the sending side and the showing side stay in step.
 */
import { SelectProfileItemType as Item, type EditedProfile, type ProfileItemChoice } from './records';

interface ItemPlan {
  /** The service's list of choices, below its version. */
  master?: string;
  /** The field under which the service takes what was chosen. */
  field?: string;
  /** Where the profile shows it. */
  shownIn: keyof EditedProfile;
}

const v2 = (name: string) => `/v2/profile_masters/${name}`;

/**
 * The Record type makes the compiler ask for a plan for every item. LivesIn and Hometown share the
 * prefecture list and differ in the two fields; visual types are listed under v1, so their path is
 * written out.
 */
const plans: Record<Item, ItemPlan> = {
  [Item.NickName]: { field: 'name', shownIn: 'name' },
  [Item.Age]: { shownIn: 'birthday' },
  [Item.LivesIn]: { master: v2('prefecture'), field: 'prof_address_id', shownIn: 'profAddress' },
  [Item.Height]: { master: v2('height'), field: 'height', shownIn: 'height' },
  [Item.BodyShape]: { master: v2('figure'), field: 'prof_figure_id', shownIn: 'profFigure' },
  [Item.VisualType]: {
    master: '/v1/profile_masters/visual_type',
    field: 'visual_type_list',
    shownIn: 'visualTypeList',
  },
  [Item.AnnualIncome]: {
    master: v2('annual_income'),
    field: 'prof_annual_income_id',
    shownIn: 'profAnnualIncome',
  },
  [Item.Occupation]: { master: v2('job'), field: 'prof_job_id', shownIn: 'profJob' },
  [Item.AcademicBackground]: {
    master: v2('educational_background'),
    field: 'prof_educational_background_id',
    shownIn: 'profEducationalBackground',
  },
  [Item.Hometown]: { master: v2('prefecture'), field: 'prof_birth_place_id', shownIn: 'profBirthPlace' },
  [Item.Children]: { master: v2('have_child'), field: 'prof_have_child_id', shownIn: 'profHaveChild' },
  [Item.Personality]: { master: v2('personality'), field: 'personality_list', shownIn: 'personalityList' },
  [Item.RequestUntilMeet]: {
    master: v2('request_until_meet'),
    field: 'prof_request_until_meet_id',
    shownIn: 'profRequestUntilMeet',
  },
  [Item.Dream]: { field: 'dream', shownIn: 'dream' },
  [Item.Hobby]: { field: 'hobby', shownIn: 'hobby' },
  [Item.DrinkingHabit]: {
    master: v2('drinking_habit'),
    field: 'prof_drinking_habit_id',
    shownIn: 'profDrinkingHabit',
  },
  [Item.SmokingHabit]: {
    master: v2('smoking_habit'),
    field: 'prof_smoking_habit_id',
    shownIn: 'profSmokingHabit',
  },
  [Item.Holiday]: { master: v2('holiday'), field: 'prof_holiday_id', shownIn: 'profHoliday' },
  [Item.DateArea]: { field: 'date_area_id', shownIn: 'dateArea' },
  [Item.DateConvenientDay]: { field: 'prof_date_convenient_day_id', shownIn: 'profDateConvenientDay' },
  [Item.DateConvenientTime]: { field: 'prof_date_convenient_time_id', shownIn: 'profDateConvenientTime' },
};

/**
 * Undefined where the plan names no list, such as for texts, the area and the convenient days.
 */
export const masterOf = (item: Item) => plans[item].master;
/**
 * Undefined for Age, whose plan has no field; Personality gives 'personality_list'.
 */
export const profileFromRequestKey = (item: Item) => plans[item].field;
export const shownIn = (item: Item) => plans[item].shownIn;

/**
 * Items whose profile field is an array. DateArea may take several choices too, but its field is
 * one string, so it stays out and its names are joined: 'Area 3,Area 7'.
 */
const lists: readonly Item[] = [Item.VisualType, Item.Personality, Item.DateConvenientDay];

/** What the profile holds once these choices have been saved. */
export function heldAfter(item: Item, choices: readonly ProfileItemChoice[]): Partial<EditedProfile> {
  const names = choices.map(({ name }) => name);
  // The height is a number, whose choices have its unit in their names.
  const single = item === Item.Height ? parseInt(names[0] ?? '', 10) : names.join(',');
  // Two personalities give a list of both names, and no choices an empty list.
  return { [shownIn(item)]: lists.includes(item) ? names : single };
}
