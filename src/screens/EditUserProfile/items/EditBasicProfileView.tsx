import { Gender } from '@/api/gender';
import { SelectProfileItemType as Item } from '@/features/editProfile/records';
import { VisualTypeCountForWoman } from '@/features/editProfile/visualTypeCountForWoman';
import { t } from '@/localization/translate';
import { browserHeaderLeft } from '@/widgets/StackHeader/BrowserBack';

import { editorHeader } from '../header';
import { WithProfile } from '../WithProfile';
import { ItemList } from './ItemList';
import { basicSections } from './plans';

export const TestId = {
  [Gender.Man]: { Wrapper: 'MaleEditBasicProfileWrapper', SelectableList: 'MaleSelectableList' },
  [Gender.Woman]: { Wrapper: 'FemaleEditBasicProfileWrapper', SelectableList: 'FamaleSelectableList' },
} as const;

const titleFor = (gender: Gender) => (item: Item) => {
  // Men say what they like in others, women what they look like.
  const name = gender === Gender.Woman && item === Item.VisualType ? 'VisualTypeForFemale' : item;
  return t(`editUserProfile.basicProfile.title.${name}`);
};

/** Who the member is, in facts. */
export const EditBasicProfileView = () => (
  <WithProfile>
    {(profile) => {
      const gender = profile.sex === Gender.Man ? Gender.Man : Gender.Woman;
      return (
        <ItemList
          profile={profile}
          sections={basicSections(profile)}
          titleOf={titleFor(gender)}
          testID={TestId[gender].Wrapper}
          pickerTestID={TestId[gender].SelectableList}
          selectableMaxCount={gender === Gender.Woman ? VisualTypeCountForWoman : undefined}
        />
      );
    }}
  </WithProfile>
);

export const EditBasicProfileViewOptions = () => ({
  ...editorHeader('editUserProfile.navigationHeaderTitle.EditBasicProfile')(),
  // The first screen of a stack within a stack: phones give it no way back by themselves.
  headerLeft: browserHeaderLeft,
});
