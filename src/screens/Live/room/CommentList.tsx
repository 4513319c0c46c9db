/*
 * Draws the lines of the room from the store, where the newest comment comes first, and turns them
 * round for the screen. Each comment is joined with its gift by gift id and with its writer's rank
 * by user id, then handed to a LiveMessageCell. What the member is still sending follows below in
 * a paler form. The scrolling props come from useNewestInSight, which is told whether something is
 * on its way.
 */
import { useMemo } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import caution from '@assets/icons/live/caution.webp';

import { balanced } from '@/components/balanced';
import { FadedTop } from '@/components/FadedTop/FadedTop';
import { Image } from '@/components/Image/Image';
import { Text } from '@/components/Text/Text';
import { TextButton } from '@/components/TextButton/TextButton';
import type { Comment, Gift } from '@/features/live/records';
import {
  begGiftIdSelector,
  commentsSelector,
  giftsSelector,
  sendingSelector,
} from '@/features/live/selectors';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { t } from '@/localization/translate';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { WebPageDictionary } from '@/routes/webPages';
import { useAppSelector } from '@/store/hooks';
import { Layout } from '@/theme/layout';
import { theme, unit } from '@/theme/theme';
import { useLiveRanking } from '@/widgets/LiveRanking/useLiveRanking';

import { LiveMessageCell } from './LiveMessageCell';
import { useNewestInSight } from './useNewestInSight';

const { colors, fontSizes } = theme;
const { height } = Layout.screen;

/**
 * The list takes a fixed share of the screen: of a height of 800, a viewer's gets 136 and a
 * caster's 200. Since the content grows to fill it and is pushed to its end, a few lines sit at
 * the bottom instead of the top.
 */
const styles = StyleSheet.create({
  ofViewer: { height: 0.17 * height },
  ofCaster: { height: 0.25 * height },
  onItsWay: { opacity: 0.6 },
  content: {
    flexGrow: 1,
    justifyContent: 'flex-end',
    paddingHorizontal: 6 * unit,
    paddingVertical: 4 * unit,
  },
  caution: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4 * unit,
    padding: 5 * unit,
    borderRadius: 6 * unit,
    backgroundColor: colors.white.hex,
  },
  icon: { width: 14 * unit, height: 14 * unit },
  words: { flex: 1 },
  text: { fontSize: fontSizes.smaller.pixels, lineHeight: 1.5 * fontSizes.smaller.pixels },
});

/** Above the oldest comment of a viewer's list. */
const Caution = () => (
  <View style={styles.caution}>
    <Image source={caution} resizeMode="contain" style={styles.icon} />
    <View style={styles.words}>
      <Text {...balanced} style={styles.text}>
        {t('live.caution.DetailText')}
      </Text>
    </View>
    <TextButton
      text={t('live.caution.DetailButtonText')}
      onPress={() => navigateTo(RouteName.WebPage, { webPage: WebPageDictionary.LiveRules })}
    />
  </View>
);

interface CommentListProps {
  isCaster: boolean;
  /** How often the wish was fulfilled. */
  fulfilments: number;
  onPressMedal: () => void;
  /** Shows who wrote; only a caster can. */
  onPressCommenter?: (userId: number, name: string) => void;
}

/** What the member has sent shows at once. */
function OnTheirWay({ giftOf }: { giftOf: ReadonlyMap<number, Gift> }) {
  // These entries are drawn without an id, so their place serves as the key.
  const sending = useAppSelector(sendingSelector);
  const name = useAppSelector((state) => myProfileSelector(state)?.name) ?? '';
  // An entry without words is a gift and gets a pattern with places for name and picture. One
  // without a gift id looks up 0, which makes it a plain comment as long as no gift has that id.
  return sending.map(({ comment, liveCastGiftId }, place) => (
    <View key={place} accessibilityLabel={t('chat.Sending')} style={styles.onItsWay}>
      <LiveMessageCell
        name={name}
        message={comment ?? '@@user_name@@@@gift@@'}
        gift={giftOf.get(liveCastGiftId ?? 0)}
      />
    </View>
  ));
}

/** What was written and given, the newest at the bottom. */
export function CommentList({ isCaster, fulfilments, onPressMedal, onPressCommenter }: CommentListProps) {
  const comments = useAppSelector(commentsSelector);
  const gifts = useAppSelector(giftsSelector);
  const wished = useAppSelector(begGiftIdSelector);
  const { usersLiveRanking } = useLiveRanking({ refreshLiveRanking: true });
  // Built again only when the gifts change, as each line looks its gift up here.
  const giftOf = useMemo(() => new Map(gifts.map((gift) => [gift.id, gift])), [gifts]);
  // Undefined while there are no comments.
  const newest = comments[0]?.id;
  // Selects a yes or no rather than the list, so this component is drawn anew only when the answer
  // flips. OnTheirWay follows the list itself.
  const isSending = useAppSelector((state) => sendingSelector(state).length > 0);
  const scrolling = useNewestInSight(isSending);

  // The gift id is looked up only for comments of the type 'gift'; others stay plain lines. A gift
  // that isn't in the map is left out, and appears once the gifts have been loaded.
  const draw = ({ id, commentType, comment, liveCastGiftId, profile }: Comment) => {
    const isGift = commentType === 'gift';
    const gift = isGift ? giftOf.get(liveCastGiftId ?? 0) : undefined;
    // Without its picture a gift says nothing yet.
    if (isGift && !gift) return null;
    // A missing profile and a writer without a rank both give 0, which means no medal and nothing
    // to press.
    const rank = (profile && usersLiveRanking.get(profile.userId)) ?? 0;
    // The flash needs four things at once: a gift, a fulfilled wish, the newest place and the
    // wished id. If comment 9 brings the wished gift 3, it flashes; once comment 10 arrives the
    // flag is false again, but the cell finishes what it has begun.
    return (
      <LiveMessageCell
        key={id}
        userId={profile?.userId}
        name={profile?.name ?? ''}
        message={comment ?? ''}
        gift={gift}
        showBegEffectAnimation={isGift && fulfilments > 0 && id === newest && liveCastGiftId === wished}
        rank={rank}
        onPressMedal={rank > 0 ? onPressMedal : undefined}
        onPressMessage={onPressCommenter}
      />
    );
  };

  // The reversal works on the new array that map returns, so the order in the store stays
  // untouched.
  return (
    <FadedTop style={isCaster ? styles.ofCaster : styles.ofViewer}>
      {/* Thirty lines at most: measuring them for a list would cost more than drawing them. */}
      <ScrollView
        {...scrolling}
        testID="Comments"
        contentContainerStyle={styles.content}
        showsVerticalScrollIndicator={false}
      >
        {!isCaster && <Caution />}
        {comments.map(draw).reverse()}
        <OnTheirWay giftOf={giftOf} />
      </ScrollView>
    </FadedTop>
  );
}
