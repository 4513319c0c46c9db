/*
 * Shows the messages of one conversation that match a search, under a header built like that of a
 * chat. Keywords and conversation come from the route parameters, and every load goes through
 * `ask`, which adds them to the request. The screen loads afresh on each focus, further pages are
 * requested by the list, and the hits return through the store. Tapping a message opens the chat,
 * and the button of the empty list leads to the member list.
 */
import { useFocusEffect } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useCallback, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import message from '@assets/icons/empty_view/message.webp';

import { myProfileGenderSelector } from '@/features/mainUserProfile/selectors';
import { fetchEachUserMessagesRequested } from '@/features/messages/actions';
import { shownPaging } from '@/features/messages/dataSet';
import type { Matches } from '@/features/messages/records';
import { eachUserSelector } from '@/features/messages/selectors';
import { t } from '@/localization/translate';
import { navigateTo } from '@/routes/navigateTo';
import type { ScreenProps } from '@/routes/params';
import { userListRoute } from '@/routes/userListRoute';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';
import { ChatAvatar } from '@/widgets/ChatHeader/ChatAvatar';
import { ChatHeaderLeft } from '@/widgets/ChatHeader/ChatHeaderLeft';
import { MessageListCell } from '@/widgets/MessageListCell/MessageListCell';
import { MessageListSkeleton } from '@/widgets/MessageListCell/MessageListSkeletonItem';
import { ofRow } from '@/widgets/MessageListCell/ofRow';
import { openChat } from '@/widgets/MessageListCell/openChat';
import { PagedList } from '@/widgets/PagedList/PagedList';

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.white.hex },
  content: { paddingVertical: 5.5 * unit },
});

type Props = ScreenProps<'MessageSearchEachUserResult'>;

/**
 * The built-in back button is switched off because `headerLeft` fills its place. Both header parts
 * live on the route parameters alone, so whoever navigates here has to supply the partner's data
 * along with the search.
 */
export const MessageSearchEachUserResultOptions = ({
  route: { params },
}: Props): NativeStackNavigationOptions => ({
  headerBackVisible: false,
  headerLeft: () => <ChatHeaderLeft name={params.userName} />,
  headerTitle: () => <ChatAvatar partner={params} />,
});

const renderItem = ({ item }: { item: Matches }) => (
  <MessageListCell {...ofRow(item)} onPress={() => openChat(item)} />
);
/**
 * All the rows belong to one conversation, so the id of the match cannot tell them apart and the
 * message id comes first. The match id is used only when the message id is null or undefined; an
 * id of 0 would be kept.
 */
const keyOf = ({ match, message_id }: Matches) => String(message_id ?? match.id);

/** Every message of one conversation that holds the keywords, newest first. */
export function MessageSearchEachUserResult({ route }: Props) {
  const { keywords, matchId } = route.params;
  const dispatch = useAppDispatch();
  // One object for messages and paging state. The paging derived from it below is memoized on it,
  // so it is worked out again only when the hits change.
  const hits = useAppSelector(eachUserSelector);
  // May still be unset, in which case the button of the empty list does nothing.
  const gender = useAppSelector(myProfileGenderSelector);
  // The three uses differ only in `how`: {} asks for the next page, `refresh` alone reloads on
  // focus, and `refresh` with `isPulled` marks a reload by hand. The id is turned into text for
  // the request, 7 into '7'. It has to stay memoized: the focus effect depends on it and would
  // otherwise reload after every render, whereas now it does so only for new keywords or another
  // conversation.
  const ask = useCallback(
    (how: { refresh?: boolean; isPulled?: boolean }) =>
      void dispatch(fetchEachUserMessagesRequested({ keywords, matchId: String(matchId), ...how })),
    [dispatch, keywords, matchId],
  );
  // The conversation may have gone on in the room from which the member comes back.
  useFocusEffect(useCallback(() => ask({ refresh: true }), [ask]));
  return (
    <View testID="MessagesContainer" style={styles.screen}>
      <PagedList
        rows={hits.messages}
        paging={useMemo(() => shownPaging(hits), [hits])}
        onNextPage={() => ask({})}
        onRefresh={() => ask({ refresh: true, isPulled: true })}
        keyExtractor={keyOf}
        renderItem={renderItem}
        contentContainerStyle={styles.content}
        skeleton={<MessageListSkeleton />}
        empty={{
          imageSource: message,
          title: t('emptyView.message.freeWord.Title'),
          caption: t('emptyView.message.freeWord.Caption'),
          buttonText: t('emptyView.message.freeWord.Button'),
          onPress: () => gender && navigateTo(userListRoute(gender)),
        }}
      />
    </View>
  );
}
