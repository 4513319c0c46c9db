import { ActivityIndicator, StyleSheet } from 'react-native';

import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import type { RelationType } from '@/features/freeLike/records';
import { isFreeLikingSelector } from '@/features/freeLike/selectors';
import { isLikingSelector } from '@/features/like/selectors';
import { isKnownRoute } from '@/routes/knownRoutes';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';

import { openChat, useLikeBack } from './likeBack';
import { ButtonTypes, switchingViewProp, type ButtonView, type ListedMember } from './switchingViewProp';

const { colors, fontSizes, fontWeights } = theme;

export interface ButtonProps {
  profile: ListedMember;
  freeLikeRelationType?: RelationType;
  shouldShowToPastMessagesButton?: boolean;
  isSmallSize?: boolean;
}

const styles = StyleSheet.create({
  button: {
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 6 * unit,
    borderRadius: 22,
  },
  text: { fontSize: fontSizes.small.pixels, fontWeight: fontWeights.bold.numerical },
  small: { fontSize: fontSizes.smaller.pixels },
});

const leadToChat: readonly ButtonTypes[] = [ButtonTypes.SendMessage, ButtonTypes.ToPastMessages];

const makeLook = ({ textColor, backgroundColor, borderColor }: ButtonView) =>
  StyleSheet.create({
    button: {
      ...styles.button,
      backgroundColor: colors[backgroundColor].hex,
      borderWidth: borderColor ? 1 : 0,
      borderColor: borderColor && colors[borderColor].hex,
    },
    text: { ...styles.text, color: colors[textColor].hex },
  });
const looks = new Map<string, ReturnType<typeof makeLook>>();

/** There are a handful of looks, and long lists draw registered styles far quicker than fresh ones. */
function lookOf(view: ButtonView) {
  const key = [view.textColor, view.backgroundColor, view.borderColor].join();
  const known = looks.get(key) ?? makeLook(view);
  looks.set(key, known);
  return known;
}

/** The one action of a member's row: the next step from where the two members stand. */
export function Button({
  profile,
  freeLikeRelationType,
  shouldShowToPastMessagesButton,
  isSmallSize = false,
}: ButtonProps) {
  const dispatch = useAppDispatch();
  const view = switchingViewProp(profile, freeLikeRelationType, shouldShowToPastMessagesButton);
  const { buttonType, text, action } = view;
  const { userId } = profile;
  const isBusy = useAppSelector(
    (state) =>
      (buttonType === ButtonTypes.Like &&
        (isLikingSelector(userId)(state) || isFreeLikingSelector(userId)(state))) ||
      (buttonType === ButtonTypes.Match && isLikingSelector(userId)(state)),
  );
  const likeBack = useLikeBack(profile, isBusy);
  const isSent = buttonType === ButtonTypes.YouSentLookAtMe;
  const press = () => {
    if (action) dispatch(action);
    else if (buttonType === ButtonTypes.Match) likeBack();
    else openChat(profile);
  };
  // A step that the client can't take yet isn't offered.
  const isOffered =
    action ||
    isSent ||
    buttonType === ButtonTypes.Match ||
    (profile.roomId && leadToChat.includes(buttonType) && isKnownRoute(RouteName.Chat));
  if (!isOffered) return null;
  const look = lookOf(view);
  return (
    <Pressable
      accessibilityLabel={text}
      aria-busy={isBusy}
      disabled={isBusy || isSent}
      onPress={press}
      style={look.button}
    >
      {isBusy ? (
        <ActivityIndicator color={colors.white.hex} />
      ) : (
        <Text
          numberOfLines={1}
          adjustsFontSizeToFit
          style={isSmallSize ? [look.text, styles.small] : look.text}
        >
          {text}
        </Text>
      )}
    </Pressable>
  );
}
