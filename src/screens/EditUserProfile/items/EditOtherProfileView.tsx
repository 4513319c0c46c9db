/*
 * Lists the items of the second profile list: WithProfile hands over the profile, otherSections
 * chooses what to show for it, and ItemList draws the rows and answers presses.
 */
import { Gender } from '@/api/gender';
import type { SelectProfileItemType } from '@/features/editProfile/records';
import { t } from '@/localization/translate';
import { browserHeaderLeft } from '@/widgets/StackHeader/BrowserBack';

import { editorHeader } from '../header';
import { WithProfile } from '../WithProfile';
import { ItemList } from './ItemList';
import { otherSections } from './plans';

export const TestId = {
  [Gender.Man]: { Wrapper: 'MaleEditOtherProfileWrapper', SelectableList: 'MaleOtherProfileSelectableList' },
  [Gender.Woman]: {
    Wrapper: 'FemaleEditOtherProfileWrapper',
    SelectableList: 'FemaleEditOtherSelectableList',
  },
} as const;

/**
 * Both sexes share these titles, unlike in the basic list, where one item is named differently for
 * women.
 */
const titleOf = (item: SelectProfileItemType) => t(`editUserProfile.otherProfile.title.${item}`);

/** How the member lives, and how they would like to meet. */
export const EditOtherProfileView = () => (
  <WithProfile>
    {(profile) => {
      // Everything but Man takes the second set, the same split as in otherSections, so test ids
      // and sections agree.
      const testIds = TestId[profile.sex === Gender.Man ? Gender.Man : Gender.Woman];
      return (
        <ItemList
          profile={profile}
          sections={otherSections(profile)}
          titleOf={titleOf}
          testID={testIds.Wrapper}
          pickerTestID={testIds.SelectableList}
        />
      );
    }}
  </WithProfile>
);

/**
 * editorHeader returns a function, hence the extra call before its options are spread.
 */
export const EditOtherProfileViewOptions = () => ({
  ...editorHeader('editUserProfile.navigationHeaderTitle.EditOtherProfile')(),
  headerLeft: browserHeaderLeft,
});
