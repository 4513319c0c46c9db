import { zodResolver } from '@hookform/resolvers/zod';
import dayjs, { type Dayjs } from 'dayjs';
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { View } from 'react-native';

import { DarkIndicator } from '@/components/DarkIndicator/DarkIndicator';
import { NextButton } from '@/components/NextButton/NextButton';
import { draftOf, useKeepDraft } from '@/features/drafts/useKeepDraft';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import type { TimeZone } from '@/features/meetUp/meetUpTime';
import type { MeetUpRecord } from '@/features/meetUp/records';
import { postMeetUpRequested } from '@/features/meetUpPost/actions';
import { meetupPostRequestingSelector } from '@/features/meetUpPost/selectors';
import { t } from '@/localization/translate';
import type { PickedImage } from '@/platform/imagePicker/contract';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { DateTerms, type Terms } from '@/widgets/DateForm/DateTerms';
import { HideMatchedRow } from '@/widgets/DateForm/HideMatchedRow';
import {
  StyledDivider,
  StyledForm,
  StyledNote,
  StyledNotesTitle,
  StyledSubtitle,
  StyledTitle,
} from '@/widgets/DateForm/styles';

import { formatMeetUpTime } from './days';
import { PostPhoto, type PostPicture } from './PostPhoto';
import { PostStatus } from './PostStatus';
import { PostTextField } from './PostTextField';
import { PrefectureSelect, type ChosenPrefecture } from './PrefectureSelect';
import { styles } from './styles';
import { TestId } from './testId';
import { longestBody, longestPlace, postTexts, type PostTexts } from './texts';
import { When } from './When';

interface Choices extends Terms {
  day?: string;
  timeZone?: TimeZone;
  prefectures: readonly ChosenPrefecture[];
  hideMatched: boolean;
}

/** All that the form begins with: nothing, or what the post says. */
const choicesOf = (post: MeetUpRecord | null): Choices => ({
  day: post?.meetUpTime,
  timeZone: post?.timeslot as TimeZone | undefined,
  prefectures: post?.areas.flatMap(({ id, name }) => (id === undefined ? [] : [{ id, name }])) ?? [],
  planId: post?.datePlan?.id,
  budgetId: post?.dateBudget?.id,
  manCount: post?.manCount ?? 1,
  womanCount: post?.womanCount ?? 1,
  hideMatched: post?.hideMatched ?? false,
});

interface PostDraft {
  choices: Choices;
  texts: PostTexts;
  /** The post whose photo is to go. */
  bareId?: number;
}

/**
 * What stands in the form at first: what went away unsaved last time, whatever has become of the post meanwhile, or the
 * post as it is.
 */
const opening = (post: MeetUpRecord | null): PostDraft =>
  draftOf<PostDraft>('meetUpPost') ?? {
    choices: choicesOf(post),
    texts: { areaYouHope: post?.placeText ?? '', body: post?.description ?? '' },
  };

interface PostFormProps {
  /** Null for a new one. It may end or begin elsewhere while the form is open. */
  post: MeetUpRecord | null;
  isSent: boolean;
  clock: () => Dayjs;
}

/** When, where and with whom a member wants to meet. */
export function PostForm({ post, isSent, clock }: PostFormProps) {
  const dispatch = useAppDispatch();
  const gender = useAppSelector((state) => myProfileSelector(state)?.gender);
  const isSending = useAppSelector(meetupPostRequestingSelector);
  const [begun] = useState(() => opening(post));
  const [choices, setChoices] = useState(begun.choices);
  const change = (news: Partial<Choices>) => setChoices((last) => ({ ...last, ...news }));
  const [picked, setPicked] = useState<PickedImage>();
  const [bareId, setBareId] = useState(begun.bareId);
  const existing = post?.id === bareId ? undefined : post?.postedPhoto;
  const picture = picked ?? (existing ? { existing } : undefined);
  const setPicture = (news: PostPicture) => {
    setPicked(news && 'data' in news ? news : undefined);
    if (!news) setBareId(post?.id);
  };
  const {
    control,
    getValues,
    handleSubmit,
    // Read at each drawing: the form keeps up only what is.
    formState: { isValid },
  } = useForm<PostTexts>({
    mode: 'onChange',
    resolver: zodResolver(postTexts),
    defaultValues: begun.texts,
  });
  useKeepDraft<PostDraft>(
    'meetUpPost',
    () => (isSent ? undefined : { choices, texts: getValues(), bareId }),
    meetupPostRequestingSelector,
  );

  const isOver = (day: string) => dayjs(day).isBefore(clock(), 'day');
  // The day and time of a post that is out stand, and aren't sent again.
  const { day: chosenDay, timeZone } = post ? choicesOf(post) : choices;
  const day = post || !chosenDay || !isOver(chosenDay) ? chosenDay : undefined;
  const { planId, budgetId } = choices;
  const isComplete =
    day !== undefined && timeZone !== undefined && planId !== undefined && budgetId !== undefined && isValid;

  const send = handleSubmit((texts) => {
    // Midnight may have passed since the button was drawn.
    if (day === undefined || timeZone === undefined || (!post && isOver(day))) return change({});
    dispatch(
      postMeetUpRequested({
        ...texts,
        targetId: post?.id,
        targetDate: formatMeetUpTime(clock, day),
        timeZone,
        hideMatched: choices.hideMatched,
        prefectureIds: choices.prefectures.map(({ id }) => id),
        datePlanId: planId,
        dateBudgetId: budgetId,
        manCount: choices.manCount,
        womanCount: choices.womanCount,
        base64Image: picked && `data:${picked.mime};base64,${picked.data}`,
        removeImage: picture === undefined && Boolean(post?.postedPhoto),
      }),
    );
  });

  return (
    <View style={styles.screen} testID={TestId.Wrapper}>
      <StyledForm testID={TestId.ScrollView}>
        {post && <PostStatus status={post.status} />}
        <When clock={clock} day={day} timeZone={timeZone} isFixed={post !== null} onChange={change} />
        <StyledDivider />
        <StyledTitle>{t('meetUpPost.TitleWhere')}</StyledTitle>
        <StyledSubtitle>{t('meetUpPost.Prefecture')}</StyledSubtitle>
        <PrefectureSelect chosen={choices.prefectures} onChange={(prefectures) => change({ prefectures })} />
        <View style={styles.field}>
          <PostTextField
            control={control}
            name="areaYouHope"
            title={t('meetUpPost.AreaYouHope')}
            placeholder={t('meetUpPost.AreaYouHopeInputPlaceholder')}
            maxLength={longestPlace}
            testID={TestId.AreaYouHopeInput}
          />
        </View>
        <StyledDivider />
        <DateTerms terms={choices} onChange={change} />
        <View style={styles.field}>
          <PostTextField
            control={control}
            name="body"
            title={t('meetUpPost.TitleBody')}
            placeholder={t('meetUpPost.BodyPlaceholder')}
            maxLength={longestBody}
            multiline
            testID={TestId.BodyInput}
          />
        </View>
        <StyledSubtitle>{t('meetUpPost.TitleUploadAPicture')}</StyledSubtitle>
        <PostPhoto gender={gender} picture={picture} onChange={setPicture} />
        <StyledDivider />
        <HideMatchedRow
          text={t('meetUpPost.HideMatch')}
          isOn={choices.hideMatched}
          onChange={(hideMatched) => change({ hideMatched })}
        />
        <StyledDivider />
        <NextButton
          onPress={() => void send()}
          disabled={!isComplete}
          loading={isSending}
          style={styles.submit}
          testID={TestId.SubmitButton}
        >
          {t(post ? 'meetUpPost.SubmitEditButtonText' : 'meetUpPost.SubmitButtonMainText')}
        </NextButton>
        <StyledNote style={styles.center}>{t('meetUpPost.SubmitButtonSubText')}</StyledNote>
        <StyledNotesTitle>{t('meetUpPost.NotesTitle')}</StyledNotesTitle>
        <StyledNote>{t('meetUpPost.Notes')}</StyledNote>
      </StyledForm>
      <DarkIndicator loading={isSending} />
    </View>
  );
}
