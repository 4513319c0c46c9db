import { t } from '@/localization/translate';
import { RouteName } from '@/routes/routeName';
import { browserHeaderLeft } from '@/widgets/StackHeader/BrowserBack';

import { editorHeader } from '../header';
import { ShortText } from './ShortText';
import type { TextPlan } from './useTextEditor';

export const TestId = { Wrapper: 'EditDreamWrapper' } as const;

const plan: TextPlan = { name: 'dream', min: 1, max: 30, openingText: ({ dream }) => dream.value };

export const EditDream = () => (
  <ShortText
    plan={plan}
    route={RouteName.EditDream}
    testID={TestId.Wrapper}
    title={t('editUserProfile.otherProfile.title.Dream')}
    isLong
    closesKeyboardBeside
  />
);

export const EditDreamOptions = () => ({
  ...editorHeader('editUserProfile.otherProfile.title.Dream')(),
  // A link may have led past the editing home: then it is the first screen of its stack.
  headerLeft: browserHeaderLeft,
});
