import { memo, use, useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { Platform, StyleSheet, View, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';

import { FailedView } from '@/components/EmptyView/FailedView';
import { FooterActivityIndicator } from '@/components/FooterActivityIndicator/FooterActivityIndicator';
import { List, type ListHandle } from '@/components/List/List';
import { Pressable } from '@/components/Pressable/Pressable';
import { Spinner } from '@/components/Spinner/Spinner';
import { Text } from '@/components/Text/Text';
import { fetchChatMessagesRequested, setVisibleChatAttachButtons } from '@/features/chat/actions';
import type { HeldMessage } from '@/features/chat/messages';
import { chatRoomSelector } from '@/features/chat/selectors';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';

import { ChatDateCell } from './ChatDateCell';
import { ChatEmpty } from './ChatEmpty';
import { ChatMessageFromMeCell } from './ChatMessageFromMeCell';
import { ChatMessageToMeCell } from './ChatMessageToMeCell';
import { RoomContext } from '../Room';
import { chatRows, rowKey, type Row } from './rows';
import { StyledOverlay } from '../styles';

const { boxShadow, colors, fontSizes, fontWeights } = theme;

/** Between the oldest message and the header. */
const above = 5 * unit;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { paddingHorizontal: 5 * unit, paddingBottom: above },
  news: {
    position: 'absolute',
    bottom: 5 * unit,
    alignSelf: 'center',
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 10 * unit,
    borderRadius: 22,
    backgroundColor: colors.quorelPurple.hex,
    boxShadow: boxShadow.general,
    elevation: 4,
  },
  newsText: {
    color: colors.white.hex,
    fontSize: fontSizes.small.pixels,
    fontWeight: fontWeights.bold.numerical,
  },
});

const Message = memo(function Message({ message }: { message: HeldMessage }) {
  const { partner } = use(RoomContext);
  const isTheirs = message.sender_user_id !== undefined && message.sender_user_id === partner.userId;
  return isTheirs ? <ChatMessageToMeCell message={message} /> : <ChatMessageFromMeCell message={message} />;
});

const renderRow = ({ item }: { item: Row }) =>
  typeof item === 'number' ? <ChatDateCell date={item} /> : <Message message={item} />;

/** Rows that look alike take each other's place. More kinds would keep more rows waiting for it. */
const kindOf = (row: Row) =>
  typeof row === 'number' ? 'day' : row.sender_user_id === undefined ? 'sent' : row.sender_user_id;

/**
 * Before the touch ends, nothing may move: whatever lies under the finger is still to be pressed. Browsers look for
 * it once more after a touch, and then tell of a mouse.
 */
const atTouchEnd = (work: () => void): object =>
  Platform.OS === 'web' ? { onMouseUp: work } : { onTouchEnd: work, onTouchCancel: work };

/** So near to the end, in points, a member reads along. */
const nearEnd = 120;

/** The room's messages, from the newest one upwards. */
export function MessageList() {
  const { roomId, partner } = use(RoomContext);
  const dispatch = useAppDispatch();
  const { messages, isFinishedPaging, failed, requestingOlder, knownTo } = useAppSelector(
    chatRoomSelector(roomId),
  );
  const rows = useMemo(() => chatRows(messages), [messages]);
  const list = useRef<ListHandle<Row>>(null);
  const newest = messages[0];
  const newestKey = newest && rowKey(newest);
  /** The newest message when the member went up from the end. */
  const [leftAt, setLeftAt] = useState<string>();
  const isReadingAlong = leftAt === undefined;
  const hasNews = !isReadingAlong && leftAt !== newestKey && newest?.sender_user_id === partner.userId;
  const [free, setFree] = useState(0);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const isNear = nativeEvent.contentOffset.y < nearEnd;
    setLeftAt((left) => (isNear ? undefined : (left ?? newestKey)));
  };
  const showNewest = () => void list.current?.scrollToIndex({ index: 0, animated: true });
  const onNewest = useEffectEvent(() => {
    if (isReadingAlong) list.current?.scrollToOffset({ offset: 0, animated: true });
    else if (newest?.sending) showNewest();
  });
  useEffect(() => onNewest(), [newestKey]);

  /** A short conversation begins at the top. */
  const raise = () => {
    const { getWindowSize, getChildContainerDimensions } = list.current!;
    setFree(Math.max(0, Math.floor(getWindowSize().height - getChildContainerDimensions().height - above)));
  };

  const fetchOlder = () => {
    if (isFinishedPaging || requestingOlder || knownTo === undefined) return;
    dispatch(fetchChatMessagesRequested({ roomId, isOlder: true }));
  };
  const leaveInput = () => void dispatch(setVisibleChatAttachButtons(false));

  return (
    <View {...atTouchEnd(leaveInput)} testID="MessageList" style={styles.fill}>
      {rows.length > 0 && (
        <List
          ref={list}
          data={rows}
          renderItem={renderRow}
          keyExtractor={rowKey}
          getItemType={kindOf}
          drawDistance={250}
          inverted
          // At the end, news push up what was read; further up, nothing moves.
          maintainVisibleContentPosition={{ disabled: isReadingAlong }}
          onCommitLayoutEffect={raise}
          onScroll={onScroll}
          onEndReached={fetchOlder}
          onEndReachedThreshold={0.3}
          ListFooterComponent={requestingOlder ? FooterActivityIndicator : null}
          contentContainerStyle={[styles.content, { paddingTop: free }]}
          keyboardDismissMode="interactive"
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
        />
      )}
      {rows.length === 0 && knownTo !== undefined && <ChatEmpty />}
      {rows.length === 0 && knownTo === undefined && failed && (
        <FailedView onRetry={() => dispatch(fetchChatMessagesRequested({ roomId }))} />
      )}
      {rows.length === 0 && knownTo === undefined && !failed && (
        <StyledOverlay pointerEvents="none">
          <Spinner />
        </StyledOverlay>
      )}
      {hasNews && (
        <Pressable onPress={showNewest} style={styles.news}>
          <Text style={styles.newsText}>{t('chat.NewMessages')}</Text>
        </Pressable>
      )}
    </View>
  );
}
