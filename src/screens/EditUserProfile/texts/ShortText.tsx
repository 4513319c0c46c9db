/*
 * Builds the editor that several short texts share, each described by a `TextPlan` and a few
 * props. `WithProfile` supplies the profile, `useTextEditor` turns profile and plan into a form,
 * and `EditorFrame` surrounds the result. The plan's name also picks the field of the profile that
 * decides about the badge.
 */
import { DismissKeyboardView } from '@/components/DismissKeyboardView/DismissKeyboardView';
import { KeyboardDoneBar } from '@/components/KeyboardDoneBar/KeyboardDoneBar';
import type { EditedProfile } from '@/features/editProfile/records';
import type { RouteName } from '@/routes/routeName';
import { unit } from '@/theme/theme';

import { EditorFrame } from '../EditorFrame';
import { ReviewBadge } from '../ReviewBadge';
import { StyledTitle } from '../styles';
import { WithProfile } from '../WithProfile';
import { StyledCardInput, StyledEditor, StyledNote, StyledTitleRow } from './styles';
import { mostTyped, Remaining, useTextEditor, type TextPlan } from './useTextEditor';

/**
 * Has to be the same on the input and on the done bar, since this id is their only link.
 */
const keyboardBar = 'inputAccessoryView';

interface ShortTextProps {
  plan: TextPlan;
  route: RouteName;
  testID: string;
  title: string;
  note?: string;
  /** More than one line. */
  isLong?: boolean;
  /**
   * Puts the whole content into a `DismissKeyboardView`; without it, the content stands in the
   * frame directly.
   */
  closesKeyboardBeside?: boolean;
}

function Editor({
  profile,
  plan,
  route,
  testID,
  title,
  note,
  isLong = false,
  closesKeyboardBeside = false,
}: ShortTextProps & { profile: EditedProfile }) {
  const { control, isSaved } = useTextEditor(profile, plan);
  // A plain string, such as the nickname, has no review to show. Texts that are reviewed come as
  // objects with a status, and only those get a badge.
  const reviewed = profile[plan.name];
  const content = (
    <StyledEditor>
      <StyledTitleRow>
        <StyledTitle>{title}</StyledTitle>
        {note !== undefined && <StyledNote>{note}</StyledNote>}
        {typeof reviewed === 'object' && <ReviewBadge text={reviewed} />}
      </StyledTitleRow>
      <StyledCardInput
        $height={(isLong ? 50 : 25) * unit}
        control={control}
        name="text"
        accessibilityLabel={title}
        maxLength={mostTyped(plan.max)}
        multiline={isLong}
        textAlignVertical={isLong ? 'top' : 'center'}
        inputAccessoryViewID={keyboardBar}
      />
      <Remaining control={control} max={plan.max} />
      <KeyboardDoneBar nativeID={keyboardBar} />
    </StyledEditor>
  );
  return (
    <EditorFrame route={route} isSaved={isSaved} testID={testID}>
      {closesKeyboardBeside ? <DismissKeyboardView>{content}</DismissKeyboardView> : content}
    </EditorFrame>
  );
}

/** The editor of a short text in a card. */
export const ShortText = (props: ShortTextProps) => (
  <WithProfile isEditor>{(profile) => <Editor {...props} profile={profile} />}</WithProfile>
);
