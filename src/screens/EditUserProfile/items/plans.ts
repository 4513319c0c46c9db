/** The items of the profile as their two lists show them. */
import { Gender } from '@/api/gender';
import { ReviewStatus } from '@/api/reviewStatus';
import { AdultAge } from '@/features/editProfile/completion';
import {
  SelectProfileItemType as Item,
  type AdminReviewValue,
  type EditedProfile,
} from '@/features/editProfile/records';
import { t } from '@/localization/translate';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';

/**
 * One row of a list: how its value is read, when it appears and what a press does. The functions
 * take the profile as an argument, so the plans can be constants built once.
 */
export interface ItemPlan {
  item: Item;
  /**
   * A row whose value is empty, null or undefined is drawn with its title only.
   */
  valueOf: (profile: EditedProfile) => string | null | undefined;
  /** An editor of its own; the other items open a picker. */
  open?: () => void;
  /** More than one choice may be ticked. */
  isMulti?: boolean;
  /**
   * Gives the text together with its status for the badge; left out for items that carry no such
   * status.
   */
  reviewed?: (profile: EditedProfile) => AdminReviewValue;
  testID?: string;
  /**
   * Left out, the item is shown to everyone.
   */
  isShown?: (profile: EditedProfile) => boolean;
}

/**
 * A run of rows under one heading, or under none where the title is missing.
 */
export interface Section {
  /** Below "editUserProfile.otherProfile.title". */
  title?: string;
  /**
   * Their order is the order on the screen. The item serves as the row's key, so it may stand only
   * once in a section.
   */
  items: readonly ItemPlan[];
}

/**
 * A missing list stays undefined and an empty one becomes an empty string; both leave the row
 * without a value.
 */
const joined = (names: readonly string[] | null | undefined) => names?.join(', ');
/** A text that was turned down isn't shown again. */
const textOf = ({ value, status }: AdminReviewValue) => (status === ReviewStatus.Rejected ? '' : value);

const basicItems: readonly ItemPlan[] = [
  {
    item: Item.NickName,
    valueOf: ({ name }) => name,
    open: () => navigateTo(RouteName.EditNickname),
    testID: 'EditNicknameButton',
  },
  {
    item: Item.Age,
    valueOf: ({ age }) => t('common.Age', { age }),
    open: () => navigateTo(RouteName.EditAge),
    testID: 'EditAgeButton',
  },
  { item: Item.LivesIn, valueOf: ({ profAddress }) => profAddress },
  { item: Item.Height, valueOf: ({ height }) => (height ? `${height}cm` : '') },
  { item: Item.BodyShape, valueOf: ({ profFigure }) => profFigure },
  { item: Item.VisualType, valueOf: ({ visualTypeList }) => joined(visualTypeList), isMulti: true },
  {
    item: Item.AnnualIncome,
    valueOf: ({ profAnnualIncome }) => profAnnualIncome,
    // Only men get this row; shown filters it out for everyone else.
    isShown: ({ sex }) => sex === Gender.Man,
  },
  { item: Item.Occupation, valueOf: ({ profJob }) => profJob },
  { item: Item.AcademicBackground, valueOf: ({ profEducationalBackground }) => profEducationalBackground },
  { item: Item.Hometown, valueOf: ({ profBirthPlace }) => profBirthPlace },
  { item: Item.Children, valueOf: ({ profHaveChild }) => profHaveChild },
];

/**
 * The value and the badge read the same text differently: textOf blanks a rejected one, while the
 * badge gets the whole record and looks at its status.
 */
const dream: ItemPlan = {
  item: Item.Dream,
  valueOf: (profile) => textOf(profile.dream),
  reviewed: (profile) => profile.dream,
  open: () => navigateTo(RouteName.EditDream),
  testID: 'FemaleEditOtherEditDreamButton',
};
/**
 * A function because the row is the same in both lists but for its test id.
 */
const hobby = (testID: string): ItemPlan => ({
  item: Item.Hobby,
  valueOf: (profile) => textOf(profile.hobby),
  reviewed: (profile) => profile.hobby,
  open: () => navigateTo(RouteName.EditHobby),
  testID,
});
const personality: ItemPlan = {
  item: Item.Personality,
  valueOf: ({ personalityList }) => joined(personalityList),
  isMulti: true,
};
const meeting: Section = {
  title: 'UntilMeetAndFirstDate',
  items: [
    {
      item: Item.DateArea,
      // The areas come as one string with commas, not as a list: "A,B" becomes A and B on two
      // lines.
      valueOf: ({ dateArea }) => dateArea?.replaceAll(',', '\n'),
      isMulti: true,
      testID: 'FemaleEditOtherEditDatePlaceButton',
    },
    {
      item: Item.DateConvenientDay,
      // This one is a list, so it is joined on one line instead.
      valueOf: ({ profDateConvenientDay }) => joined(profDateConvenientDay),
      isMulti: true,
    },
    { item: Item.DateConvenientTime, valueOf: ({ profDateConvenientTime }) => profDateConvenientTime },
    { item: Item.RequestUntilMeet, valueOf: ({ profRequestUntilMeet }) => profRequestUntilMeet },
  ],
};
/**
 * The limit itself counts as adult.
 */
const isAdult = ({ age }: EditedProfile) => age >= AdultAge;
/**
 * Members below the adult age see only the last of these; the first two are filtered out for them.
 */
const habits: readonly ItemPlan[] = [
  { item: Item.DrinkingHabit, valueOf: ({ profDrinkingHabit }) => profDrinkingHabit, isShown: isAdult },
  { item: Item.SmokingHabit, valueOf: ({ profSmokingHabit }) => profSmokingHabit, isShown: isAdult },
  { item: Item.Holiday, valueOf: ({ profHoliday }) => profHoliday },
];

/**
 * Drops the items that don't apply to this profile and builds new sections, leaving the constant
 * plans untouched. Only a missing isShown falls back to true; a false answer stays false.
 */
const shown = (sections: readonly Section[], profile: EditedProfile): Section[] =>
  sections.map(({ title, items }) => ({
    title,
    items: items.filter(({ isShown }) => isShown?.(profile) ?? true),
  }));

/**
 * One section without a title, so the list begins straight with its rows.
 */
export const basicSections = (profile: EditedProfile) => shown([{ items: basicItems }], profile);

/**
 * Men get two sections; everyone else gets three, with the dream first. The last section holds the
 * same items for both, but personality comes before hobby for men and after it otherwise.
 */
export const otherSections = (profile: EditedProfile) =>
  shown(
    profile.sex === Gender.Man
      ? [
          meeting,
          {
            title: 'PersonalityPrivate',
            items: [personality, hobby('MaleOtherProfileEditHobbyButton'), ...habits],
          },
        ]
      : [
          { title: 'YourDream', items: [dream] },
          meeting,
          {
            title: 'PersonalityPrivate',
            items: [hobby('FemaleEditOtherEditHobbyButton'), personality, ...habits],
          },
        ],
    profile,
  );
