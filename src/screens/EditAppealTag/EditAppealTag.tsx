/*
 * Requests the list of tags when the screen mounts and lays it out in lines of three, with a row
 * for requesting another tag set between them. A press sends a join or a leave request, depending
 * on whether the tag is registered. The store holds the tags and the request flags, while the
 * component remembers only which tag was pressed last. From these together each label is worked
 * out, so it can change before the answer is there.
 */
import { useFocusEffect } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useCallback, useEffect, useState } from 'react';

import arrow from '@assets/icons/arrow_right_purple.webp';
import memo from '@assets/icons/genre/memo.webp';
import question from '@assets/icons/genre/question.webp';

import { GoBackCloseButton } from '@/components/GoBackCloseButton/GoBackCloseButton';
import { List } from '@/components/List/List';
import { MissingOptions } from '@/components/MissingOptions/MissingOptions';
import {
  genreListRequested,
  joinGenreRequested,
  leaveGenreRequested,
  resetGenreList,
} from '@/features/genreList/actions';
import type { Genre } from '@/features/genreList/records';
import {
  genresSelector,
  joinRequestingSelector,
  leaveRequestingSelector,
  requestingSelector,
} from '@/features/genreList/selectors';
import { t } from '@/localization/translate';
import { settings } from '@/platform/settings/settings';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { WebPageDictionary } from '@/routes/webPages';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { unit } from '@/theme/theme';
import { commonNavigatorScreenOption } from '@/widgets/StackHeader/commonNavigatorScreenOption';

import { EditAppealTagItem } from './EditAppealTagItem';
import {
  StyledCaption,
  StyledCaptionText,
  StyledHeading,
  StyledIcon,
  StyledLine,
  StyledRequest,
  StyledRequestText,
  StyledScreen,
} from './styles';

/**
 * Tied to the styles: StyledItem takes a third of the line, and nameRoom divides the width by 3.
 * Another number here needs both changed as well.
 */
const perLine = 3;
/** After so many tags comes the way to ask for another one. */
const before = 6;

/**
 * Each index divisible by three starts a line, and the other indexes add nothing. Seven tags start
 * lines at 0, 3 and 6, giving lines of 3, 3 and 1; an empty list gives no lines.
 */
const linesOf = (genres: readonly Genre[]): Genre[][] =>
  genres.flatMap((_, index) => (index % perLine === 0 ? [genres.slice(index, index + perLine)] : []));

/** A form outside the service, where it has one; the address gets no login. */
const askForTag = () =>
  navigateTo(
    RouteName.WebPage,
    settings.APPEAL_TAG_FORM_URL
      ? { url: settings.APPEAL_TAG_FORM_URL }
      : { webPage: WebPageDictionary.Contact },
  );

const Top = () => (
  <>
    <StyledCaption>
      <StyledIcon source={question} resizeMode="contain" />
      <StyledCaptionText>{t('appealTag.Caption')}</StyledCaptionText>
    </StyledCaption>
    <StyledHeading>{t('appealTag.SettingTitle')}</StyledHeading>
  </>
);

const Request = () => (
  <StyledRequest accessibilityRole="link" accessibilityLabel={t('appealTag.Request')} onPress={askForTag}>
    <StyledIcon source={memo} resizeMode="contain" />
    <StyledRequestText>{t('appealTag.Request')}</StyledRequestText>
    <StyledIcon source={arrow} resizeMode="contain" style={{ width: 6 * unit, marginRight: 0 }} />
  </StyledRequest>
);

/** All tags of the service; a press puts one on the profile or takes it away. */
export function EditAppealTag() {
  const dispatch = useAppDispatch();
  // A missing list counts as an empty one, so MissingOptions stands in the footer both before the
  // tags arrive and when there are none.
  const genres = useAppSelector(genresSelector) ?? [];
  const isLoading = useAppSelector(requestingSelector);
  const isJoining = useAppSelector(joinRequestingSelector);
  const isLeaving = useAppSelector(leaveRequestingSelector);
  // The id of the tag pressed last. It isn't cleared after the answer, so it means something only
  // while isChanging is true.
  const [changed, setChanged] = useState<number>();
  const isChanging = isJoining || isLeaving;

  // The void keeps the dispatched result from being returned, as an effect may return only a
  // cleanup function or nothing. The same function serves as the retry.
  const load = useCallback(() => void dispatch(genreListRequested()), [dispatch]);
  useEffect(load, [load]);
  // Nothing happens on focus. The inner function is the cleanup, which resets the list when the
  // screen loses focus or unmounts.
  useFocusEffect(useCallback(() => () => void dispatch(resetGenreList()), [dispatch]));

  const press = ({ id, registered }: Genre) => {
    // One change at a time: there is a single changed id, so a second press during a request would
    // move the mark away from the first tag.
    if (isChanging) return;
    setChanged(id);
    dispatch(registered ? leaveGenreRequested(id) : joinGenreRequested(id));
  };
  // isAdded flips the stored value for the pressed tag alone. With registered false it is false
  // !== true, so "added" shows during the request; once that ends it is registered !== false, the
  // stored value itself.
  const line = (items: Genre[]) => (
    <StyledLine>
      {items.map((genre) => (
        <EditAppealTagItem
          key={genre.id}
          genreName={genre.name}
          image={{ uri: genre.image }}
          // Shown at once; if the service refuses, the label tells the truth again.
          isAdded={genre.registered !== (isChanging && changed === genre.id)}
          onPress={() => press(genre)}
        />
      ))}
    </StyledLine>
  );

  // The undefined between the two halves stands for the request row. Eight tags give two full
  // lines, the request and a line of two; no tags leave the request alone. The split has to be a
  // multiple of perLine, or a short line would end up above the request.
  const upper = linesOf(genres.slice(0, before));
  return (
    <StyledScreen>
      <List
        data={[...upper, undefined, ...linesOf(genres.slice(before))]}
        extraData={`${isChanging} ${changed}`}
        keyExtractor={(items) => String(items?.[0]?.id ?? 'request')}
        getItemType={(items) => (items ? 'tags' : 'request')}
        renderItem={({ item }) => (item ? line(item) : <Request />)}
        ListHeaderComponent={Top}
        ListFooterComponent={
          genres.length === 0 ? <MissingOptions isLoading={isLoading} onRetry={load} /> : null
        }
        contentContainerStyle={{ paddingBottom: 20 * unit }}
      />
    </StyledScreen>
  );
}

/**
 * The common options are spread first, so the fields set here win over them.
 */
export const EditAppealTagOptions = (): NativeStackNavigationOptions => ({
  ...commonNavigatorScreenOption(),
  headerShown: true,
  headerTitleAlign: 'center',
  title: t('appealTag.SettingTitle'),
  headerLeft: () => <GoBackCloseButton />,
});
