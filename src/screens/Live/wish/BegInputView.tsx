import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import giftGround from '@assets/backgrounds/live/gift.webp';
import goldGround from '@assets/backgrounds/live/gift_gold_bg.webp';
import plus from '@assets/icons/live/gift_plus.webp';

import { Gender } from '@/api/gender';
import { balanced } from '@/components/balanced';
import { Image } from '@/components/Image/Image';
import { Marquee } from '@/components/Marquee/Marquee';
import { Moving } from '@/components/Moving/Moving';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import {
  changeBegContentFormVisible,
  changeGiftFormVisible,
  postCommentRequested,
} from '@/features/live/actions';
import { giftsSelector } from '@/features/live/selectors';
import { myProfileGenderSelector } from '@/features/mainUserProfile/selectors';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { ifStillHere } from '@/routes/navigationRef';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';

import { offerCoins } from '../closing';

const { colors, fontSizes, fontWeights } = theme;
const giftSide = 30 * unit;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 * unit, paddingHorizontal: 6 * unit },
  line: {
    flex: 1,
    minHeight: 44,
    justifyContent: 'center',
    overflow: 'hidden',
    paddingHorizontal: 7 * unit,
    borderRadius: 22,
    backgroundColor: colors.darkBlur.hex,
  },
  words: {
    color: colors.white.hex,
    fontSize: fontSizes.small.pixels,
    fontWeight: fontWeights.bold.numerical,
  },
  placeholder: { fontWeight: fontWeights.regular.numerical, opacity: 0.85 },
  gift: { alignItems: 'center', width: giftSide + 12 * unit },
  giftGround: { width: giftSide, height: giftSide, alignItems: 'center', justifyContent: 'center' },
  giftPicture: { width: 0.66 * giftSide, height: 0.66 * giftSide },
  plus: { width: 0.4 * giftSide, height: 0.4 * giftSide },
  caption: {
    marginTop: unit,
    paddingHorizontal: 3 * unit,
    borderRadius: 5 * unit,
    overflow: 'hidden',
    color: colors.white.hex,
    backgroundColor: colors.darkBlur.hex,
    fontSize: fontSizes.smallest.pixels,
    lineHeight: 9 * unit,
    textAlign: 'center',
  },
});

const flash = [
  [0, { opacity: 0 }],
  [0.5, { opacity: 1 }],
  [1, { opacity: 0 }],
] as const;
const flashMs = 2000;
const gold = [colors.goldGradientStart.hex, colors.gold.hex, colors.goldGradientEnd.hex] as const;

interface BegInputViewProps {
  content?: string;
  giftId?: number;
  /** How often the wish was fulfilled; it shines each time. */
  fulfilments?: number;
  /** Of the live; none before it starts. */
  uniqueKey?: string;
}

function captionOf(giftId: number | undefined, isMan: boolean): string {
  if (!giftId) return t('live.beg.SelectGiftCaption');
  return t(isMan ? 'live.beg.GiftCaptionForMale' : 'live.beg.GiftCaptionForFemale');
}

/** What the caster wishes for. She changes it here; a viewer can give it with one tap. */
export function BegInputView({ content, giftId, fulfilments = 0, uniqueKey }: BegInputViewProps) {
  const dispatch = useAppDispatch();
  const isMan = useAppSelector(myProfileGenderSelector) === Gender.Man;
  const gift = useAppSelector(giftsSelector).find(({ id }) => id === giftId);

  function give(): void {
    if (!gift || !uniqueKey) return;
    showAlert(t('live.beg.sendGiftAlert.Title'), t('live.beg.sendGiftAlert.Caption', { coin: gift.coin }), [
      { text: t('common.Cancel'), style: 'cancel' },
      {
        text: t('live.beg.sendGiftAlert.Send'),
        // The passcode lock closes the room, but not the question.
        onPress: ifStillHere(
          () => void dispatch(postCommentRequested(uniqueKey, { liveCastGiftId: gift.id }, offerCoins)),
        ),
      },
    ]);
  }

  const caption = captionOf(giftId, isMan);
  const words = content || t('live.beg.PlaceHolder');
  const shine = fulfilments > 0 && { key: fulfilments, way: flash, durationMs: flashMs };
  return (
    <View pointerEvents="box-none" style={styles.row}>
      <Pressable
        disabled={isMan}
        accessibilityRole={isMan ? 'text' : 'button'}
        accessibilityLabel={words}
        onPress={() => dispatch(changeBegContentFormVisible(true))}
        style={styles.line}
      >
        {shine && (
          <Moving {...shine} style={StyleSheet.absoluteFill}>
            <LinearGradient
              colors={gold}
              start={{ x: 0, y: 0 }}
              end={{ x: 1, y: 0 }}
              style={StyleSheet.absoluteFill}
            />
          </Moving>
        )}
        {content ? (
          <Marquee durationMs={5000} delayMs={1000} style={styles.words}>
            {content}
          </Marquee>
        ) : (
          <Text numberOfLines={1} style={[styles.words, styles.placeholder]}>
            {words}
          </Text>
        )}
      </Pressable>
      <Pressable
        accessibilityLabel={gift ? `${caption}, ${gift.name}` : caption}
        onPress={() => (isMan ? give() : dispatch(changeGiftFormVisible(true)))}
        style={styles.gift}
      >
        <View style={styles.giftGround}>
          <Image source={giftGround} resizeMode="contain" style={StyleSheet.absoluteFill} />
          {shine && (
            <Moving {...shine} style={StyleSheet.absoluteFill}>
              <Image source={goldGround} resizeMode="contain" style={StyleSheet.absoluteFill} />
            </Moving>
          )}
          <Image
            source={gift ? { uri: gift.image } : plus}
            resizeMode="contain"
            style={gift ? styles.giftPicture : styles.plus}
          />
        </View>
        <Text {...balanced} style={styles.caption}>
          {caption}
        </Text>
      </Pressable>
    </View>
  );
}
