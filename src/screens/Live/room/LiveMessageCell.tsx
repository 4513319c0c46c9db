/*
 * Draws one line of the room in one of two forms. With a gift it is a coloured band, whose message
 * is cut into pieces so that name and picture can stand within the sentence. Without one it is a
 * comment with name, medal and words, which can be pressed to open its writer. Both forms share
 * the row's measures, and only the band can flash.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Image } from '@/components/Image/Image';
import { Moving } from '@/components/Moving/Moving';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import type { Gift } from '@/features/live/records';
import { Layout } from '@/theme/layout';
import { theme, unit } from '@/theme/theme';
import { liveRankingMedal, liveRankName } from '@/widgets/LiveRanking/liveRankingMedal';

import { piecesOf } from './giftLine';

const { colors, fontSizes, fontWeights } = theme;
/**
 * The screen less a margin of 20 units. A comment's name takes at most 24 percent of this: with
 * 360 it ends at about 86, and the rest is left for medal and words.
 */
const widest = Layout.screen.width - 20 * unit;

/**
 * A row is only as wide as its content, and clips what lies beyond its round corners, such as the
 * flash that fills the band.
 */
const styles = StyleSheet.create({
  row: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3 * unit,
    maxWidth: widest,
    marginTop: 2 * unit,
    paddingVertical: 2.5 * unit,
    paddingHorizontal: 6 * unit,
    borderRadius: 8 * unit,
    overflow: 'hidden',
  },
  comment: { alignItems: 'flex-start', backgroundColor: colors.darkBlur.hex },
  text: { flexShrink: 1, color: colors.white.hex, fontSize: fontSizes.small.pixels },
  bold: { fontWeight: fontWeights.bold.numerical },
  name: { maxWidth: 0.24 * widest, flexShrink: 0 },
  medal: { width: 8 * unit, height: 8 * unit },
  gift: { width: 12 * unit, height: 12 * unit },
});

const ground = [colors.quorelPurple.rgba(0.75), colors.quorelPink.rgba(0.55)] as const;
/**
 * Over the 2000 ms of the band this is brightest after one second and gone at the end.
 */
const flash = [
  [0, { opacity: 0 }],
  [0.5, { opacity: 1 }],
  [1, { opacity: 0 }],
] as const;

interface LiveMessageCellProps {
  /** Who wrote it. */
  userId?: number;
  name: string;
  /**
   * For a gift this is a pattern with places for the name and the picture; for a comment it is
   * shown as it stands.
   */
  message: string;
  /** What was given, if it is no comment. */
  gift?: Gift;
  /** It is the one that the caster had wished for. */
  showBegEffectAnimation?: boolean;
  /** This month's; 0 without one. */
  rank?: number;
  /**
   * Without it the medal is still drawn, but can't be pressed.
   */
  onPressMedal?: () => void;
  onPressMessage?: (userId: number, name: string) => void;
}

function GiftLine({ name, message, gift, showBegEffectAnimation = false }: LiveMessageCellProps) {
  // It flashes to its end, though another comment may be the newest by then.
  const [flashes, setFlashes] = useState(showBegEffectAnimation);
  // The flag may also come true after the first drawing. Setting state while rendering is possible
  // here because the condition holds only once; nothing sets it back, so the flag turning false
  // doesn't cut the flash short.
  if (showBegEffectAnimation && !flashes) setFlashes(true);
  return (
    <LinearGradient colors={ground} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.row}>
      {flashes && (
        <Moving way={flash} durationMs={2000} style={StyleSheet.absoluteFill}>
          <View style={[StyleSheet.absoluteFill, { backgroundColor: colors.sendBegGiftBackground.hex }]} />
        </Moving>
      )}
      {piecesOf(message).map((piece, place) =>
        piece === 'picture' ? (
          <Image
            key={place}
            source={gift && { uri: gift.image }}
            accessible
            accessibilityLabel={gift?.name}
            resizeMode="contain"
            style={styles.gift}
          />
        ) : (
          <Text key={place} style={[styles.text, styles.bold]}>
            {piece === 'name' ? name : piece.text}
          </Text>
        ),
      )}
    </LinearGradient>
  );
}

/** A line of the room: what somebody wrote, or gave. */
export const LiveMessageCell = memo((props: LiveMessageCellProps) => {
  // Through memo a line is drawn again only when one of its props changes, so callbacks that keep
  // their identity spare the older lines.
  const { userId, name, message, gift, rank = 0, onPressMedal, onPressMessage } = props;
  // Takes both a handler and a known writer. A viewer's list may come without the handler, and a
  // comment without a profile has no id; such lines are announced as text, not as a button.
  const canBeOpened = onPressMessage !== undefined && userId !== undefined;
  // Comes before the comment form, so a gift line has no press and no medal, even if handlers and
  // a rank were given.
  if (gift) return <GiftLine {...props} />;
  // The medal lies inside the pressable line and has its own handler. Its touch area reaches 14
  // beyond the small picture.
  return (
    <Pressable
      disabled={!canBeOpened}
      accessibilityRole={canBeOpened ? 'button' : 'text'}
      onPress={() => canBeOpened && onPressMessage(userId, name)}
      style={[styles.row, styles.comment]}
    >
      <Text style={[styles.text, styles.bold, styles.name]}>{name}</Text>
      {rank > 0 && (
        <Pressable
          accessibilityLabel={liveRankName(rank)}
          hitSlop={14}
          disabled={!onPressMedal}
          onPress={onPressMedal}
        >
          <Image source={liveRankingMedal(rank)} resizeMode="contain" style={styles.medal} />
        </Pressable>
      )}
      <Text style={styles.text}>{message}</Text>
    </Pressable>
  );
});
