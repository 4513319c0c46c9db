import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';

import allLike from '@assets/icons/daily_like_recommend/all_like.webp';
import ground from '@assets/icons/daily_like_recommend/background.webp';
import freeLike from '@assets/icons/daily_like_recommend/free_like.webp';
import list from '@assets/icons/daily_like_recommend/list.webp';

import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import { Spinner } from '@/components/Spinner/Spinner';
import { Text } from '@/components/Text/Text';
import { reopenRequestingSelector } from '@/features/dailyPickup/selectors';
import { ShowType } from '@/features/dailyPickup/showType';
import { doneDailyLikeRecommendSelector } from '@/features/foregroundValidation/selectors';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';

import { buttonSide } from './buttonSide';
import { openPickup } from './openPickup';
import { useShowButtonType } from './useShowButtonType';

const { colors, fontSizes, fontWeights, boxShadow } = theme;

const styles = StyleSheet.create({
  area: {
    position: 'absolute',
    right: 5 * unit,
    bottom: 3 * unit,
    alignItems: 'flex-end',
    gap: 4 * unit,
    pointerEvents: 'box-none',
  },
  button: {
    width: buttonSide,
    height: buttonSide,
    alignItems: 'center',
    justifyContent: 'center',
    gap: unit,
  },
  icon: { width: 11 * unit, height: 10 * unit },
  text: {
    maxWidth: buttonSide * 0.8,
    color: colors.quorelPurple.hex,
    fontSize: fontSizes.smallest.pixels,
    fontWeight: fontWeights.bold.numerical,
    textAlign: 'center',
  },
  choice: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4 * unit,
    paddingHorizontal: 8 * unit,
    borderRadius: 24,
    backgroundColor: colors.quorelPurple.hex,
    boxShadow: boxShadow.general,
    elevation: 6,
  },
  choiceText: {
    color: colors.white.hex,
    fontSize: fontSizes.small.pixels,
    fontWeight: fontWeights.bold.numerical,
  },
});

interface ChoiceProps {
  icon: ImageSourcePropType;
  text: string;
  /** It has been pressed, and its screen is about to open. */
  isOpening?: boolean;
  onPress: () => void;
}

const Choice = ({ icon, text, isOpening = false, onPress }: ChoiceProps) => (
  <Pressable accessibilityLabel={text} onPress={onPress} style={styles.choice}>
    {isOpening ? (
      <Spinner color={colors.white.hex} style={styles.icon} />
    ) : (
      <Image source={icon} resizeMode="contain" tintColor={colors.white.hex} style={styles.icon} />
    )}
    <Text style={styles.choiceText}>{text}</Text>
  </Pressable>
);

const tellLimit = () => showAlert('', t('dailyPickup.footerMenuButton.limitAlert.Title'));

/** Leads women to the free likes of the day: one card after the other, or all of a list at once. */
export function UserListFooterMenuButton() {
  const [isOpen, setOpen] = useState(false);
  const type = useShowButtonType();
  const isOpening = useAppSelector(reopenRequestingSelector);
  const isDone = useAppSelector(doneDailyLikeRecommendSelector);
  useFocusEffect(useCallback(() => setOpen(false), []));

  const onPressDailyPickup = type === ShowType.Hide ? tellLimit : openPickup;
  const onPressDailyLikeRecommend = () => (isDone ? tellLimit() : navigateTo(RouteName.DailyLikeRecommend));
  const text = (key: string) => t(`dailyPickup.footerMenuButton.${key}`);
  return (
    <View style={styles.area}>
      {isOpen && (
        <>
          <Choice
            icon={freeLike}
            text={text('FreeLike')}
            isOpening={isOpening}
            onPress={onPressDailyPickup}
          />
          <Choice icon={allLike} text={text('AllLike')} onPress={onPressDailyLikeRecommend} />
        </>
      )}
      <Pressable
        accessibilityLabel={text('Title')}
        aria-expanded={isOpen}
        onPress={() => setOpen(!isOpen)}
        style={styles.button}
      >
        <Image source={ground} style={StyleSheet.absoluteFill} />
        <Image source={list} resizeMode="contain" style={styles.icon} />
        <Text numberOfLines={2} style={styles.text}>
          {text('Title')}
        </Text>
      </Pressable>
    </View>
  );
}
