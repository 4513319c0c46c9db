import { StyleSheet, View } from 'react-native';

import research from '@assets/icons/profile-detail/research.webp';

import { Image } from '@/components/Image/Image';
import { Spinner } from '@/components/Spinner/Spinner';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { profileSelector } from '@/features/profileDetail/selectors';
import { researchUserRequested } from '@/features/research/actions';
import { isAnyRequestingSelector, requestingSelector } from '@/features/research/selectors';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import type { ProfileDetailParams } from '@/routes/params';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';
import { stayHere } from '@/widgets/ProfileFooter/stayHere';

import { HeaderMenuButton } from './HeaderMenuButton';
import { StyledHeaderButton } from './styles';
import { isOwnProfile, isProposed } from './viewedMember';

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  research: { width: 14 * unit, height: 14 * unit },
});
const text = (key: string) => t(`profileDetail.research.alert.request.${key}`);

/** What else can be done about a member: have them looked into, and the menu. */
export function HeaderRight({ params }: { params: ProfileDetailParams }) {
  const { userId, transitionSource, isExampleUser, isOfficialUser } = params;
  const dispatch = useAppDispatch();
  const me = useAppSelector(myProfileSelector);
  const isResearchFree = useAppSelector((state) => profileSelector(userId)(state)?.isResearchFree);
  const isAsking = useAppSelector(requestingSelector(userId));
  // Another member's may be using up the free one.
  const isFreeLeft = !useAppSelector(isAnyRequestingSelector);
  if (isProposed(transitionSource) || isExampleUser || isOwnProfile(params, me)) return null;

  const askForResearch = () => {
    const isFree = isResearchFree && isFreeLeft;
    stayHere();
    showAlert(
      text('Header'),
      text(isFree ? 'BodyWhenFree' : 'BodyWhenNormal'),
      [
        { text: text('Dismiss'), style: 'cancel' },
        { text: text('Confirm'), onPress: () => dispatch(researchUserRequested(userId, isFree)) },
      ],
      { cancelable: false },
    );
  };
  return (
    <View style={styles.row}>
      {me?.isVip && !isOfficialUser && (
        <StyledHeaderButton
          accessibilityLabel={text('Header')}
          // Only the profile says whether it costs anything.
          loading={isAsking || isResearchFree === undefined}
          onPress={askForResearch}
        >
          {isAsking ? (
            <Spinner color={theme.colors.white.hex} />
          ) : (
            <Image source={research} resizeMode="contain" style={styles.research} />
          )}
        </StyledHeaderButton>
      )}
      <HeaderMenuButton params={params} />
    </View>
  );
}
