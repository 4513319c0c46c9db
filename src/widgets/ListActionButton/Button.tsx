import { useRef } from 'react';
import { StyleSheet } from 'react-native';

import { Pressable } from '@/components/Pressable/Pressable';
import { doubleTapMs } from '@/components/PressGuard/doubleTapMs';
import { Spinner } from '@/components/Spinner/Spinner';
import { Text } from '@/components/Text/Text';
import type { RelationType } from '@/features/freeLike/records';
import { isFreeLikingSelector } from '@/features/freeLike/selectors';
import { isLikingSelector } from '@/features/like/selectors';
import { isSuperLikingSelector } from '@/features/lookAtMe/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/rootReducer';
import { theme, unit } from '@/theme/theme';

import { likeBack, openChat } from './likeBack';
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

/** Whether the step that a button offers is being taken. */
const isUnderWay = (state: RootState, step: ButtonTypes, userId: number): boolean => {
  if (step === ButtonTypes.LookAtMe) return isSuperLikingSelector(userId)(state);
  if (step === ButtonTypes.Like && isFreeLikingSelector(userId)(state)) return true;
  return (step === ButtonTypes.Like || step === ButtonTypes.Match) && isLikingSelector(userId)(state);
};

/** The one action of a member's row: the next step from where the two members stand. */
export function Button({
  profile,
  freeLikeRelationType,
  shouldShowToPastMessagesButton,
  isSmallSize = false,
}: ButtonProps) {
  const dispatch = useAppDispatch();
  const { userId } = profile;
  const view = switchingViewProp(profile, freeLikeRelationType, shouldShowToPastMessagesButton);
  const { buttonType, text, action } = view;
  const isBusy = useAppSelector((state) => isUnderWay(state, buttonType, userId));

  const isSent = buttonType === ButtonTypes.YouSentLookAtMe;
  const isMatch = buttonType === ButtonTypes.Match;
  const pressed = useRef({ buttonType, at: 0 });
  const press = () => {
    const last = pressed.current;
    pressed.current = { buttonType, at: Date.now() };
    // A like pressed twice would open the form of the paid one.
    if (last.buttonType !== buttonType && Date.now() - last.at < doubleTapMs) return;
    if (action) dispatch(action);
    else if (isMatch) likeBack(profile);
    else openChat(profile);
  };
  // A step that the client can't take yet isn't offered.
  const opensChat = profile.roomId && leadToChat.includes(buttonType);
  if (!action && !isSent && !isMatch && !opensChat) return null;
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
        <Spinner color={colors.white.hex} />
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
