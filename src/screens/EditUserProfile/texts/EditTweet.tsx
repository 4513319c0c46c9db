/*
 * Shows the editor of the tweet: a single line with a button that empties it. `WithProfile` hands
 * a profile to the inner editor, `useTextEditor` ties the field to the plan, and `EditorFrame`
 * learns from `isSaved` when the change went through. The field, its length limit and the count
 * below it all follow the same plan.
 */
import { useRef } from 'react';
import { Image } from 'react-native';

import clear from '@assets/icons/closer/closer.webp';

import { ReviewStatus } from '@/api/reviewStatus';
import type { InputHandle } from '@/components/TextInput/TextInput';
import type { EditedProfile } from '@/features/editProfile/records';
import { t } from '@/localization/translate';
import { RouteName } from '@/routes/routeName';

import { EditorFrame } from '../EditorFrame';
import { editorHeader } from '../header';
import { StyledTitle } from '../styles';
import { WithProfile } from '../WithProfile';
import { StyledClear, StyledEditor, StyledLine, StyledLineInput, StyledTitleRow } from './styles';
import { mostTyped, Remaining, useTextEditor, type TextPlan } from './useTextEditor';

export const TestId = { Wrapper: 'EditTweetWrapper' } as const;

const plan: TextPlan = {
  name: 'tweet',
  min: 1,
  max: 60,
  // With "Old" accepted and "New" under review, the field opens with "Old". Where nothing was
  // accepted, or only an empty text, it opens with the current value.
  openingText: ({ tweet }) => tweet.wasAccepted || tweet.value,
  // Keeps a further text from being saved while the staff still have one to judge; typing remains
  // possible.
  isLocked: ({ tweet }) => tweet.status === ReviewStatus.Pending,
};

function TweetEditor({ profile }: { profile: EditedProfile }) {
  const { control, setValue, isSaved } = useTextEditor(profile, plan);
  // Reaches the input itself, which the clear button needs to give the focus back.
  const field = useRef<InputHandle>(null);
  const title = t('editUserProfile.editTweet.Title');
  return (
    <EditorFrame route={RouteName.EditTweet} isSaved={isSaved} testID={TestId.Wrapper}>
      <StyledEditor>
        <StyledTitleRow>
          <StyledTitle>{title}</StyledTitle>
        </StyledTitleRow>
        <StyledLine>
          <StyledLineInput
            control={control}
            name="text"
            inputRef={field}
            accessibilityLabel={title}
            maxLength={mostTyped(plan.max)}
          />
          <StyledClear
            accessibilityLabel={t('editUserProfile.editTweet.Clear')}
            onPress={() => {
              // The name has to be the one that the input carries, `text`; otherwise the visible
              // line would stay as it is.
              setValue('text', '');
              // In browsers, the button has taken the keyboard away from it.
              field.current?.focus();
            }}
          >
            <Image source={clear} resizeMode="contain" style={{ width: 18, height: 18 }} />
          </StyledClear>
        </StyledLine>
        <Remaining control={control} max={plan.max} />
      </StyledEditor>
    </EditorFrame>
  );
}

/** The line that stands beside the member's name in every list. */
export const EditTweet = () => (
  <WithProfile isEditor>{(profile) => <TweetEditor profile={profile} />}</WithProfile>
);

export const EditTweetOptions = editorHeader('editUserProfile.navigationHeaderTitle.EditTweet');
