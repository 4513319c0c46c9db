/*
 * Asks the member to rate a partner in a bottom sheet and sends the answers. The store holds the
 * partner, the questions, the flag that opens the sheet and the progress of the saving, while the
 * chosen answers live in `Questionnaire` until they are sent. Sending takes a confirmation in an
 * alert and then a dispatch; once the store reports success, a toast appears, and its completion
 * closes the sheet. `resetFeedback` follows when the sheet is hidden.
 */
import { useState } from 'react';
import { useWindowDimensions } from 'react-native';

import check from '@assets/icons/review/check.webp';

import { balanced } from '@/components/balanced';
import { BottomSheet } from '@/components/BottomSheet/BottomSheet';
import { SheetScrollView } from '@/components/BottomSheet/SheetScrollView';
import { CompletionToast } from '@/components/CompletionToast/CompletionToast';
import { DarkIndicator } from '@/components/DarkIndicator/DarkIndicator';
import { fittedWordSize } from '@/components/fittedFontSize';
import { Portrait } from '@/components/ProfileImage/Portrait';
import { changeFeedbackModalVisible, resetFeedback, saveReviewRequested } from '@/features/review/actions';
import type { FeedbackContent, FeedbackContents } from '@/features/review/records';
import {
  feedbackContentsSelector,
  profileSelector,
  saveReviewRequestingSelector,
  saveReviewSucceededSelector,
  visibleSelector,
} from '@/features/review/selectors';
import type { ScheduleWithProfileRecord } from '@/features/scheduleList/records';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';

import { answersBefore, chosenIds, isComplete } from './answers';
import {
  StyledAnswer,
  StyledAnswers,
  StyledAnswerText,
  StyledButtons,
  StyledHead,
  StyledQuestion,
  StyledQuestionTitle,
  StyledRequired,
  StyledRequiredNote,
  StyledReset,
  StyledSubmit,
  StyledSubTitle,
  StyledTitle,
} from './feedbackStyles';

/** Of an answer's words: three answers stand in a row. */
const roomIn = (window: number) => 0.31 * (window - 20 * unit) - 4;

/**
 * `chosen` is undefined while the question has no answer. The component keeps no choice of its
 * own: what is marked comes from the parent, and a press just reports the id.
 */
interface QuestionProps {
  question: FeedbackContent;
  chosen: number | undefined;
  onChoose: (id: number) => void;
}

function Question({ question: { title, required, contents }, chosen, onChoose }: QuestionProps) {
  // The hook renders again when the window changes its width, so the words are fitted anew after
  // the device is turned.
  const room = roomIn(useWindowDimensions().width);
  return (
    <StyledQuestion accessibilityRole="radiogroup" accessibilityLabel={title}>
      <StyledQuestionTitle>
        {title}
        {required && <StyledRequired> *</StyledRequired>}
      </StyledQuestionTitle>
      <StyledAnswers>
        {contents.map(({ id, title: answer }) => {
          // A chosen answer is disabled: a second press can't take it back. It goes when another
          // answer is chosen or the questionnaire is reset.
          const isChosen = id === chosen;
          return (
            <StyledAnswer
              key={id}
              accessibilityRole="radio"
              aria-checked={isChosen}
              disabled={isChosen}
              onPress={() => onChoose(id)}
              $isChosen={isChosen}
            >
              <StyledAnswerText
                {...balanced}
                numberOfLines={2}
                adjustsFontSizeToFit
                $isChosen={isChosen}
                style={{ fontSize: fittedWordSize(answer, room, theme.fontSizes.smaller.pixels) }}
              >
                {answer}
              </StyledAnswerText>
            </StyledAnswer>
          );
        })}
      </StyledAnswers>
    </StyledQuestion>
  );
}

/**
 * Neither `partner` nor `contents` may be missing here; `FeedbackModal` mounts the questionnaire
 * once it has both.
 */
interface QuestionnaireProps {
  partner: ScheduleWithProfileRecord;
  contents: FeedbackContents;
  onClose: () => void;
}

function Questionnaire({ partner, contents, onClose }: QuestionnaireProps) {
  const dispatch = useAppDispatch();
  const isSaving = useAppSelector(saveReviewRequestingSelector);
  // After success both buttons stay disabled while the toast is up, so the answers can't be
  // cleared or sent a second time before `onClose`.
  const isSaved = useAppSelector(saveReviewSucceededSelector);
  // Filled from `contents` once, at mounting; later changes of `contents` don't reach it. It maps
  // a question's title to the id of the chosen answer, so titles have to differ within one
  // questionnaire. A change sets a new Map, since React skips the update when it gets the same
  // reference.
  const [answers, setAnswers] = useState(() => answersBefore(contents));
  const { userId, name, gender, age, profileImageUrl, isYellowcard } = partner;

  // Nothing is sent by the button itself. Cancel has no handler, so the answers stay as they are
  // and can still be changed.
  const submit = () =>
    showAlert(t('review.ConfirmTitle'), t('review.ConfirmMessage'), [
      { text: t('common.Cancel'), style: 'cancel' },
      {
        text: t('review.Submit'),
        onPress: () =>
          void dispatch(
            saveReviewRequested({ targetUserId: userId, feedbackContentIds: chosenIds(answers) }),
          ),
      },
    ]);
  return (
    <>
      {isSaved && <CompletionToast icon={check} message={t('review.Reviewed')} onCompletion={onClose} />}
      <StyledHead>
        <StyledTitle {...balanced}>{t('review.FirstReviewTitle', { name })}</StyledTitle>
        <StyledSubTitle>{t('review.SubTitle')}</StyledSubTitle>
        <Portrait
          imageUrl={profileImageUrl ? { uri: profileImageUrl } : undefined}
          gender={gender}
          age={age}
          userId={userId}
          isYellowcard={isYellowcard}
          side={36 * unit}
        />
        <StyledRequiredNote>{t('review.RequiredItem')}</StyledRequiredNote>
      </StyledHead>
      <SheetScrollView>
        {contents.map((question, index) => (
          <Question
            key={`${index} ${question.title}`}
            question={question}
            chosen={answers.get(question.title)}
            onChoose={(id) => setAnswers(new Map(answers).set(question.title, id))}
          />
        ))}
      </SheetScrollView>
      <StyledButtons>
        <StyledReset
          text={t('review.Reset')}
          disabled={isSaving || isSaved}
          onPress={() => setAnswers(new Map())}
        />
        <StyledSubmit
          disabled={isSaved || !isComplete(contents, answers)}
          loading={isSaving}
          onPress={submit}
        >
          {t('review.Submit')}
        </StyledSubmit>
      </StyledButtons>
      <DarkIndicator loading={isSaving} />
    </>
  );
}

/** The questions about a partner after a date. It opens and closes by the store's flag. */
export function FeedbackModal() {
  const dispatch = useAppDispatch();
  // The sheet takes 85 % of the window: 680 of a height of 800.
  const { height } = useWindowDimensions();
  const partner = useAppSelector(profileSelector);
  const contents = useAppSelector(feedbackContentsSelector);
  // Lowers the flag and nothing more. Dismissing the sheet and the end of the toast both come
  // here.
  const close = () => dispatch(changeFeedbackModalVisible(false));
  // The reset waits for `onHidden` instead of running with `onDismiss`, so that the questions
  // aren't taken from a sheet that is still in view. Without a partner or without contents the
  // sheet stays empty; an empty list of questions is truthy and does mount the questionnaire.
  return (
    <BottomSheet
      isVisible={useAppSelector(visibleSelector)}
      name={t('review.FirstReviewTitle', { name: partner?.name })}
      height={0.85 * height}
      hasGrip
      onDismiss={close}
      onHidden={() => dispatch(resetFeedback())}
    >
      {partner && contents && <Questionnaire partner={partner} contents={contents} onClose={close} />}
    </BottomSheet>
  );
}
