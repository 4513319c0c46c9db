/*
 * Lays a running live over the picture: wish, comments, input and gifts, for caster and viewer
 * alike. The content comes from the store, while the web socket and the end of the live are tied
 * in through hooks. A caster can change her wish and open a sheet about a commenter; a viewer can
 * write unless refused. The parts that send or open something for this live need its uniqueKey and
 * vanish without it.
 */
import { useIsFocused } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ToastWhenDone } from '@/components/CompletionToast/ToastWhenDone';
import { FootSpace } from '@/components/KeyboardSpace/FootSpace';
import { resetBlock } from '@/features/block/actions';
import { completionSelector } from '@/features/block/selectors';
import { joinLiveRequested, updateBegRequested } from '@/features/live/actions';
import { begContentSelector, begGiftIdSelector, fulfilmentsSelector } from '@/features/live/selectors';
import { useLiveWebSocket } from '@/features/live/useLiveWebSocket';
import { isProfileRefusedSelector, profileSelector } from '@/features/profileDetail/selectors';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { closeLive } from './closing';
import { BegBanner } from './room/BegBanner';
import { CommentList } from './room/CommentList';
import { GiftShow } from './room/GiftShow';
import { LiveInputView } from './room/LiveInputView';
import { LiveStreamingProfileDetail, type Commenter } from './room/LiveStreamingProfileDetail';
import { useEndOfLive } from './room/useEndOfLive';
import { BegContentForm } from './wish/BegContentForm';
import { BegGiftForm } from './wish/BegGiftForm';
import { BegInputView } from './wish/BegInputView';

const styles = StyleSheet.create({
  screen: { flex: 1 },
  // Above what gifts let rain.
  wish: { zIndex: 1 },
  space: { flex: 1 },
});

interface LiveStreamingProps {
  headerHeight: number;
  isCaster: boolean;
  /** There is something to see. */
  isReady: boolean;
  /** The caster's. */
  userId: number;
  /** Of the live. A caster whose live has ended may have none any more. */
  uniqueKey?: string;
  onPressMedal: () => void;
}

/** A block that is over is told here only while the room is in front: a profile over it tells its own. */
function BlockToast() {
  const dispatch = useAppDispatch();
  // Reduced to a boolean, so a change from one completion to another causes no new render.
  const isDone = useAppSelector((state) => completionSelector(state) !== undefined);
  // Placed after the other hooks, so their order stays the same whether or not the room is in
  // front. When the toast is through, the reset clears the completion, so it is not told again on
  // the next return to the room.
  if (!useIsFocused()) return null;
  return (
    <ToastWhenDone
      isDone={isDone}
      message={t('profileDetail.Blocked')}
      onCompletion={() => dispatch(resetBlock())}
    />
  );
}

/**
 * Unlike before the start, each form sends its change at once. Each sends only its own half: the
 * text goes without a gift id, and the gift goes with undefined in the place of the text.
 */
function WishForms({ uniqueKey }: { uniqueKey: string }) {
  const dispatch = useAppDispatch();
  const content = useAppSelector(begContentSelector);
  return (
    <>
      <BegContentForm
        defaultValue={content}
        onSubmit={(wish) => dispatch(updateBegRequested(uniqueKey, wish))}
      />
      <BegGiftForm onSubmit={(giftId) => dispatch(updateBegRequested(uniqueKey, undefined, giftId))} />
    </>
  );
}

/** A running live, above the caster's picture. */
export function LiveStreaming({
  headerHeight,
  isCaster,
  isReady,
  userId,
  uniqueKey,
  onPressMedal,
}: LiveStreamingProps) {
  const dispatch = useAppDispatch();
  const content = useAppSelector(begContentSelector);
  const giftId = useAppSelector(begGiftIdSelector);
  const fulfilments = useAppSelector(fulfilmentsSelector);
  // Picks the one field from the profile, so other changes to it do not render the whole room
  // again.
  const incomingBlock = useAppSelector((state) => profileSelector(userId)(state)?.incomingBlock);
  const isRefused = useAppSelector(isProfileRefusedSelector(userId));
  const [commenter, setCommenter] = useState<Commenter>();
  // Kept stable by useCallback, so the comment list does not get a new function with every render,
  // such as when a gift or a wish changes.
  const openSheet = useCallback((id: number, name: string) => setCommenter({ userId: id, name }), []);
  const closeSheet = useCallback(() => setCommenter(undefined), []);

  // When the hook calls back, a viewer sends the same join request as on entering, again with
  // closeLive. For a caster, or without a key, nothing is sent.
  useLiveWebSocket(uniqueKey, () => {
    if (!isCaster && uniqueKey) dispatch(joinLiveRequested(uniqueKey, closeLive));
  });
  useEndOfLive(isCaster, userId);

  // Later siblings are drawn over earlier ones, so the gifts lie above the comments and the input;
  // only the wish is lifted over them by its zIndex. The empty space takes no touches. Commenters
  // can be pressed only by a caster, since the sheet that shows them is rendered for her alone.
  return (
    <View style={[styles.screen, { paddingTop: headerHeight }]}>
      <BlockToast />
      {/* A viewer has no use for her empty form. */}
      {(isCaster || content) && (
        <View style={styles.wish}>
          <BegInputView content={content} giftId={giftId} fulfilments={fulfilments} uniqueKey={uniqueKey} />
        </View>
      )}
      <View pointerEvents="none" style={styles.space} />
      <CommentList
        isCaster={isCaster}
        fulfilments={fulfilments}
        onPressMedal={onPressMedal}
        onPressCommenter={isCaster ? openSheet : undefined}
      />
      {uniqueKey && !isCaster && !isRefused && (
        <LiveInputView incomingBlock={incomingBlock} uniqueKey={uniqueKey} />
      )}
      <FootSpace />
      <GiftShow isCaster={isCaster} isReady={isReady} />
      <BegBanner />
      {uniqueKey && isCaster && (
        <>
          <WishForms uniqueKey={uniqueKey} />
          <LiveStreamingProfileDetail
            commenter={commenter}
            liveUniqueKey={uniqueKey}
            onDismiss={closeSheet}
          />
        </>
      )}
    </View>
  );
}
