/*
 * Shows the editor of the introduction with two rows of help below it. `WithProfile` hands a
 * profile to the inner editor, whose `comment` supplies the opening text, the badge and the
 * warning. `useTextEditor` ties the field to the plan and tells `EditorFrame` when the text is
 * saved. One row of help opens a web page, the other an example member.
 */
import arrow from '@assets/icons/arrow-right.webp';
import question from '@assets/icons/edit_profile/question.webp';

import { ReviewStatus } from '@/api/reviewStatus';
import { KeyboardDoneBar } from '@/components/KeyboardDoneBar/KeyboardDoneBar';
import { Spinner } from '@/components/Spinner/Spinner';
import type { EditedProfile } from '@/features/editProfile/records';
import { t } from '@/localization/translate';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { WebPageDictionary } from '@/routes/webPages';
import { unit } from '@/theme/theme';

import { EditorFrame } from '../EditorFrame';
import { editorHeader } from '../header';
import { ReviewBadge } from '../ReviewBadge';
import {
  StyledArrow,
  StyledDivider,
  StyledRow,
  StyledRowText,
  StyledScroller,
  StyledSection,
  StyledTitle,
} from '../styles';
import { WithProfile } from '../WithProfile';
import {
  StyledCardInput,
  StyledFooter,
  StyledHelpTitle,
  StyledNote,
  StyledQuestion,
  StyledTitleRow,
  StyledWarning,
} from './styles';
import { useExampleMember } from './useExampleMember';
import { mostTyped, Remaining, useTextEditor, type TextPlan } from './useTextEditor';

export const TestId = { Wrapper: 'EditIntroductionWrapper' } as const;

const plan: TextPlan = {
  name: 'comment',
  min: 20,
  max: 500,
  // A text that was accepted comes before the current one. `||` also passes over an empty accepted
  // text, where `??` would open the field with nothing in it.
  openingText: ({ comment }) => comment.wasAccepted || comment.value,
  // The same state brings up the warning beside the count, so the two conditions have to change
  // together.
  isLocked: ({ comment }) => comment.status === ReviewStatus.Pending,
};
/**
 * Field and done bar find each other by this id alone. If only one of them changed, the bar would
 * no longer belong to the field's keyboard.
 */
const keyboardBar = 'inputAccessoryView';

const text = (key: string) => t(`editUserProfile.editIntroduction.${key}`);

const openGuide = () => navigateTo(RouteName.WebPage, { webPage: WebPageDictionary.HowToWriteIntroduction });

interface HelpRowProps {
  title: string;
  onPress: () => void;
  isWaiting?: boolean;
}

/**
 * While waiting, the spinner takes the place of the arrow, but the row can still be pressed.
 */
const HelpRow = ({ title, onPress, isWaiting = false }: HelpRowProps) => (
  <StyledRow accessibilityLabel={title} onPress={onPress}>
    <StyledQuestion source={question} resizeMode="contain" />
    <StyledRowText>{title}</StyledRowText>
    {isWaiting ? <Spinner /> : <StyledArrow source={arrow} resizeMode="contain" />}
  </StyledRow>
);

/**
 * Stands apart from the exported component because its hooks need a profile, and that exists only
 * inside the callback of `WithProfile`, where hooks may not be called.
 */
function IntroductionEditor({ profile }: { profile: EditedProfile }) {
  const { control, isSaved } = useTextEditor(profile, plan);
  // With examples at hand, `showExample` opens one soon after the press. With none, it asks for
  // them and the row waits until they arrive, the request fails or the screen loses focus.
  const { showExample, isWaiting } = useExampleMember();
  const isPending = profile.comment.status === ReviewStatus.Pending;
  return (
    <EditorFrame route={RouteName.EditIntroduction} isSaved={isSaved} testID={TestId.Wrapper}>
      <StyledScroller keyboardShouldPersistTaps="handled">
        <StyledSection>
          <StyledTitleRow>
            <StyledTitle>{text('Title')}</StyledTitle>
            <StyledNote>{text('TitleCaption')}</StyledNote>
            <ReviewBadge text={profile.comment} />
          </StyledTitleRow>
          <StyledCardInput
            $height={110 * unit}
            control={control}
            name="text"
            accessibilityLabel={text('Title')}
            maxLength={mostTyped(plan.max)}
            multiline
            textAlignVertical="top"
            inputAccessoryViewID={keyboardBar}
            style={{ height: 110 * unit }}
          />
          <StyledFooter>
            {isPending && (
              <StyledWarning>{t('editUserProfile.editTextCommon.ReviewingWarning')}</StyledWarning>
            )}
            <Remaining control={control} max={plan.max} />
          </StyledFooter>
          <KeyboardDoneBar nativeID={keyboardBar} />
        </StyledSection>
        <StyledDivider />
        <StyledHelpTitle>{text('HelpTitle')}</StyledHelpTitle>
        <HelpRow title={text('HowToWrite')} onPress={openGuide} />
        <HelpRow title={text('ExampleHowToWrite')} onPress={showExample} isWaiting={isWaiting} />
      </StyledScroller>
    </EditorFrame>
  );
}

/** The member's own words, with help for those who don't know how to begin. */
export const EditIntroduction = () => (
  <WithProfile isEditor>{(profile) => <IntroductionEditor profile={profile} />}</WithProfile>
);

export const EditIntroductionOptions = editorHeader('editUserProfile.navigationHeaderTitle.EditIntroduction');
