import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useCallback, useEffect, useMemo, useState } from 'react';

import message from '@assets/icons/empty_view/message.webp';
import question from '@assets/icons/meet-up-post/question.webp';
import success from '@assets/icons/setting_email/success_icon.webp';

import { CompletionToast } from '@/components/CompletionToast/CompletionToast';
import { GoBackCloseButton } from '@/components/GoBackCloseButton/GoBackCloseButton';
import {
  fetchNewMatchingListRequested,
  resetSendBulkMessages,
  sendBulkMessagesRequested,
} from '@/features/bulkMessage/actions';
import {
  fetchNewMatchListFailedSelector,
  fetchNewMatchListRequestingSelector,
  newMatchingListSelector,
  sendBulkMessagesRequestingSelector,
  sendBulkMessageSucceededSelector,
} from '@/features/bulkMessage/selectors';
import { draftOf } from '@/features/drafts/useKeepDraft';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { fetchMessageTemplateRequested } from '@/features/messageTemplate/actions';
import type { Matches } from '@/features/messages/records';
import { t } from '@/localization/translate';
import { goBackFrom } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { MessageListCell } from '@/widgets/MessageListCell/MessageListCell';
import { MessageListSkeleton } from '@/widgets/MessageListCell/MessageListSkeletonItem';
import { ofRow } from '@/widgets/MessageListCell/ofRow';
import { PagedList } from '@/widgets/PagedList/PagedList';

import { BulkMessageForm, type BulkMessageDraft } from './BulkMessageForm';
import { StyledCaption, StyledCaptionIcon, StyledCaptionText, StyledContent, StyledScreen } from './styles';

export const SendBulkMessageOptions = (): NativeStackNavigationOptions => ({
  title: t('messages.bulkSendMessage.ScreenHeaderName'),
  animation: 'slide_from_bottom',
  headerBackVisible: false,
  headerLeft: () => <GoBackCloseButton />,
});

const idOf = ({ profile }: Matches) => profile.user_id;
const toggled = (ids: readonly number[], id: number) =>
  ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id];
const keyOf = ({ match }: Matches) => String(match.id);
const nobody: readonly Matches[] = [];

/** The new matches to whom a message can go, without those who hide from the member's age. */
function useListedMembers() {
  const dispatch = useAppDispatch();
  const matches = useAppSelector(newMatchingListSelector);
  const requesting = useAppSelector(fetchNewMatchListRequestingSelector);
  const failed = useAppSelector(fetchNewMatchListFailedSelector);
  const age = useAppSelector((state) => myProfileSelector(state)?.age);
  const isFinishedPaging = matches !== undefined;
  return {
    rows: useMemo(
      () => matches?.filter(({ profile }) => !age || !profile.blacklist_ages.includes(age)) ?? nobody,
      [matches, age],
    ),
    paging: useMemo(() => ({ requesting, failed, isFinishedPaging }), [requesting, failed, isFinishedPaging]),
    onNextPage: () => void dispatch(fetchNewMatchingListRequested()),
  };
}

/** One message to many new matches. All are ticked until the member unticks some. */
export function SendBulkMessage() {
  const dispatch = useAppDispatch();
  const list = useListedMembers();
  const [unticked, setUnticked] = useState(() => draftOf<BulkMessageDraft>('bulkMessage')?.unticked ?? []);
  const isSending = useAppSelector(sendBulkMessagesRequestingSelector);
  const isSent = useAppSelector(sendBulkMessageSucceededSelector);

  useEffect(() => {
    // One that was still on its way when its screen closed is no news of this visit.
    dispatch(resetSendBulkMessages());
    dispatch(fetchNewMatchingListRequested());
    dispatch(fetchMessageTemplateRequested());
    return () => void dispatch(resetSendBulkMessages());
  }, [dispatch]);

  const renderItem = useCallback(
    ({ item }: { item: Matches }) => (
      <MessageListCell
        {...ofRow(item)}
        isSelected={!unticked.includes(idOf(item))}
        onPress={() => setUnticked((ids) => toggled(ids, idOf(item)))}
      />
    ),
    [unticked],
  );
  const targetUserIds = list.rows.map(idOf).filter((id) => !unticked.includes(id));
  return (
    <StyledScreen>
      {isSent && (
        <CompletionToast
          icon={success}
          message={t('messages.bulkSendMessage.SendSucceeded')}
          onCompletion={() => goBackFrom(RouteName.SendBulkMessage)}
        />
      )}
      <StyledContent pointerEvents={isSending || isSent ? 'none' : 'auto'}>
        <StyledCaption>
          <StyledCaptionIcon source={question} />
          <StyledCaptionText>{t('messages.bulkSendMessage.Caption')}</StyledCaptionText>
        </StyledCaption>
        <PagedList
          {...list}
          keyExtractor={keyOf}
          renderItem={renderItem}
          skeleton={<MessageListSkeleton />}
          empty={{
            imageSource: message,
            title: t('emptyView.message.matching.Title'),
            caption: t('emptyView.message.matching.Caption'),
          }}
        />
        <BulkMessageForm
          unticked={unticked}
          isSent={isSent}
          canSend={targetUserIds.length > 0 && !list.paging.requesting && !isSent}
          isSending={isSending}
          onSend={(text) => dispatch(sendBulkMessagesRequested({ targetUserIds, message: text }))}
        />
      </StyledContent>
    </StyledScreen>
  );
}
