import { t } from '@/localization/translate';
import { RouteName } from '@/routes/routeName';
import { browserHeaderLeft } from '@/widgets/StackHeader/BrowserBack';

import { editorHeader } from '../header';
import { ShortText } from './ShortText';
import type { TextPlan } from './useTextEditor';

export const TestId = { Wrapper: 'EditHobbyWrapper' } as const;

const plan: TextPlan = { name: 'hobby', min: 1, max: 30, openingText: ({ hobby }) => hobby.value };

export const EditHobby = () => (
  <ShortText
    plan={plan}
    route={RouteName.EditHobby}
    testID={TestId.Wrapper}
    title={t('editUserProfile.otherProfile.title.Hobby')}
    isLong
  />
);

export const EditHobbyOptions = () => ({
  ...editorHeader('editUserProfile.otherProfile.title.Hobby')(),
  // A link may have led past the editing home: then it is the first screen of its stack.
  headerLeft: browserHeaderLeft,
});
