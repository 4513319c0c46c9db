/*
 * Sets up the shared `ShortText` editor for the nickname: one line, between 2 and 12 long.
 */
import { t } from '@/localization/translate';
import { RouteName } from '@/routes/routeName';

import { editorHeader } from '../header';
import { ShortText } from './ShortText';
import type { TextPlan } from './useTextEditor';

export const TestId = { Wrapper: 'EditNicknameWrapper' } as const;

/**
 * Unlike the tweet, the name is a plain string without a review status, so no badge appears and no
 * `isLocked` is needed.
 */
const plan: TextPlan = { name: 'name', min: 2, max: 12, openingText: ({ name }) => name };

export const EditNickname = () => (
  <ShortText
    plan={plan}
    route={RouteName.EditNickname}
    testID={TestId.Wrapper}
    title={t('editUserProfile.editNickname.Title')}
    note={t('editUserProfile.editNickname.TitleCaption')}
    closesKeyboardBeside
  />
);

export const EditNicknameOptions = editorHeader('editUserProfile.navigationHeaderTitle.EditNickname');
