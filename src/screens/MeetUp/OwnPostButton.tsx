/*
 * Shows the member's own post as a button with three looks: a skeleton until the store has an
 * answer, a white face that leads to the form when there is no post, and a purple one with the
 * status when there is. Post and failure flag come from the store; the button itself keeps no
 * state. A press on an existing post goes to the caller through onOpen.
 */
import { StyleSheet, View } from 'react-native';

import calendar from '@assets/icons/meet-up-post/calendar-purple.webp';

import { balanced } from '@/components/balanced';
import { Image } from '@/components/Image/Image';
import { SkeletonPlaceholder } from '@/components/SkeletonPlaceholder/SkeletonPlaceholder';
import { Text } from '@/components/Text/Text';
import { meetUpYourOwnPostSelector, yourOwnPostFailedSelector } from '@/features/meetUp/ownPost/selectors';
import { t } from '@/localization/translate';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';

import { ownPostLabel, statusText } from './ownPostLabel';
import { faceHeight, RecruitFace } from './RecruitFace';
import { TestId } from './testId';

const { colors, fontSizes, fontWeights } = theme;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  icon: { width: 11 * unit, height: 11 * unit },
  label: {
    flexShrink: 1,
    color: colors.secondaryText.hex,
    fontSize: fontSizes.small.pixels,
    fontWeight: fontWeights.bold.numerical,
    textAlign: 'center',
  },
});

/**
 * Declared outside the component, so each render hands on the same array. As const makes it a
 * tuple of two.
 */
const gradient = [colors.quorelPurpleGradientStart.hex, colors.quorelPurpleGradientEnd.hex] as const;

/** The one post that a member can have: the way to write it, or how its review stands. */
export function OwnPostButton({ onOpen }: { onOpen: () => void }) {
  // Undefined means that no answer has come yet; any other empty value counts as having no post.
  const post = useAppSelector(meetUpYourOwnPostSelector);
  const hasFailed = useAppSelector(yourOwnPostFailedSelector);
  // Without the check for failure, a failed request would leave the skeleton standing with no way
  // to the form.
  if (post === undefined && !hasFailed) {
    return (
      <View style={styles.fill}>
        <SkeletonPlaceholder>
          <SkeletonPlaceholder.Item width="100%" height={faceHeight} borderRadius={8 * unit} />
        </SkeletonPlaceholder>
      </View>
    );
  }
  // While nobody knows, the form finds it out.
  const label = post ? statusText(post.status) : t('meetUp.MeetByDate');
  // Everything here hangs on whether there is a post: with one, the face has the gradient, yellow
  // icon and text, and opens the details; without one, it is plain and navigates to the form.
  return (
    <RecruitFace
      name={post ? ownPostLabel(post.status) : label}
      gradient={post ? gradient : undefined}
      onPress={post ? onOpen : () => navigateTo(RouteName.MeetUpPost)}
      testID={TestId.YourOwnPost}
    >
      <Image source={calendar} style={[styles.icon, post && { tintColor: colors.meetupYellow.hex }]} />
      <Text
        {...balanced}
        numberOfLines={2}
        style={[styles.label, post && { color: colors.meetupYellow.hex }]}
      >
        {label}
      </Text>
    </RecruitFace>
  );
}
