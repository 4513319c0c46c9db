/*
 * Draws a round button that dispatches a skip request for one member, and takes its looks from two
 * facts in the store: whether a skip is being requested, and which member it targets. The button
 * is disabled during a request whoever is the target, while the spinner takes the icon's place
 * only for the member who is the target.
 */
import { StyleSheet } from 'react-native';

import skip from '@assets/icons/skip/skip_icon.webp';

import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import { Spinner } from '@/components/Spinner/Spinner';
import { skipRequest } from '@/features/likes/actions';
import { isRequestingSkipSelector, targetUserIdSelector } from '@/features/likes/selectors';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';

const styles = StyleSheet.create({
  button: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: theme.colors.backgroundGray.hex,
  },
  icon: { width: 10 * unit, height: 10 * unit },
});

/** Puts a like aside. One at a time: the list closes up behind it. */
export function SkipButton({ userId }: { userId: number }) {
  const dispatch = useAppDispatch();
  // Not tied to this member: a press in one row disables the button in all rows until the request
  // is over.
  const isSkipping = useAppSelector(isRequestingSkipSelector);
  // Comparing inside the selector yields a plain boolean, so a row renders again when its own
  // answer changes, not whenever the target moves to some other row.
  const isSkipped = useAppSelector((state) => targetUserIdSelector(state) === userId);
  return (
    <Pressable
      accessibilityLabel={t('likes.skip')}
      aria-busy={isSkipped}
      disabled={isSkipping}
      onPress={() => dispatch(skipRequest(userId))}
      style={styles.button}
    >
      {isSkipped ? (
        <Spinner size="small" color={theme.colors.skipButtonText.hex} />
      ) : (
        <Image source={skip} resizeMode="contain" style={styles.icon} />
      )}
    </Pressable>
  );
}
