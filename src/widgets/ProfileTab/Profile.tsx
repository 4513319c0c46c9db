import { useEffect, useMemo } from 'react';
import { View } from 'react-native';

import { Gender } from '@/api/gender';
import type { UnparsedGeneralProfileRecord } from '@/api/profileRecords';
import { IncomeCertificationIcon } from '@/components/BadgeIcon/BadgeIcon';
import { getDefaultAvatarIcon } from '@/components/DefaultAvatar/getDefaultAvatarIcon';
import { fittedWordSize } from '@/components/fittedFontSize';
import { HorizontalImageList } from '@/components/HorizontalImageList/HorizontalImageList';
import { KarteEvent } from '@/features/karte/events';
import { Karte } from '@/features/karte/karte';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import {
  isExampleUserSelector,
  profileSelector,
  recommendedTargetUsersSelector,
} from '@/features/profileDetail/selectors';
import { TestId } from '@/features/profileDetail/testId';
import { TransitionSource } from '@/features/profileDetail/transitionSource';
import { t } from '@/localization/translate';
import { openAnother } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppSelector } from '@/store/hooks';
import { theme } from '@/theme/theme';

import { HorizontalAppealTagList } from './HorizontalAppealTagList';
import { sectionsOf, type Section, type ToldProfile } from './sections';
import {
  labelRoom,
  StyledLabel,
  StyledLabelText,
  StyledProof,
  StyledProofText,
  StyledRecommended,
  StyledRecommendedTitle,
  StyledRow,
  StyledSection,
  StyledText,
  StyledTitle,
  StyledValue,
} from './styles';

export interface ProfileProps {
  userId: number;
  /** Proposed by the service on its own: nobody else is recommended beside the member. */
  isForceRecommend?: boolean;
  isOfficialUser?: boolean;
  /** Opened over a live, which has no room for more members. */
  isAccessFromLive?: boolean;
}

const Told = ({ title, text, rows }: Section) => (
  <StyledSection>
    <StyledTitle accessibilityRole="header">{title}</StyledTitle>
    {text ? <StyledText selectable>{text}</StyledText> : null}
    {rows?.map(({ label, value, isProved }) => (
      <StyledRow key={label} accessible>
        <StyledLabel>
          <StyledLabelText
            style={{ fontSize: fittedWordSize(label, labelRoom, theme.fontSizes.small.pixels) }}
          >
            {label}
          </StyledLabelText>
          {isProved && (
            <StyledProof>
              <IncomeCertificationIcon iconSize={7} />
              <StyledProofText>{t('profileDetail.profile.AlreadyProved')}</StyledProofText>
            </StyledProof>
          )}
        </StyledLabel>
        <StyledValue>{value}</StyledValue>
      </StyledRow>
    ))}
  </StyledSection>
);

/** The recommended members as the tiles of a strip. */
export const parseRecommendedTargetUsersList = (profiles: readonly UnparsedGeneralProfileRecord[] = []) =>
  profiles.map((profile) => ({
    key: String(profile.user_id),
    name: [profile.name, profile.age].filter(Boolean).join(', '),
    imageUrl: profile.profile_image
      ? { uri: profile.profile_image }
      : getDefaultAvatarIcon({
          gender: profile.sex_enum,
          age: profile.age,
          userId: profile.user_id,
        }),
    profile,
  }));

const tile = 72;

function Recommended({ userId, isShown }: { userId: number; isShown: boolean }) {
  const profiles = useAppSelector(recommendedTargetUsersSelector(userId))?.profiles;
  const isViewerMan = useAppSelector(myProfileSelector)?.gender === Gender.Man;
  const members = useMemo(() => parseRecommendedTargetUsersList(profiles), [profiles]);
  const isEmpty = members.length === 0;
  useEffect(() => {
    if (!isEmpty) Karte.track(KarteEvent.showUserDetailRecommend);
  }, [isEmpty, members]);
  if (isEmpty || !isShown) return null;
  return (
    <StyledRecommended>
      <StyledRecommendedTitle accessibilityRole="header">
        {t('profileDetail.profile.titles.RecommendUsers', {
          oppGender: t(`profileDetail.profile.values.${isViewerMan ? 'Woman' : 'Man'}`),
        })}
      </StyledRecommendedTitle>
      <HorizontalImageList
        imageList={members}
        size={tile}
        itemRadius={8}
        onPress={({ imageUrl, profile }) =>
          openAnother(RouteName.ProfileDetail, {
            userId: profile.user_id,
            targetUserId: userId,
            imageUrl,
            name: profile.name,
            city: profile.prof_address,
            age: profile.age,
            transitionSource: TransitionSource.Default,
            searchResultsReducerKey: 'targetUsersList',
          })
        }
      />
    </StyledRecommended>
  );
}

/** What a member tells about themselves, and at its end who else might please. It doesn't scroll by itself. */
export function Profile({ userId, isForceRecommend, isOfficialUser, isAccessFromLive }: ProfileProps) {
  const me = useAppSelector(myProfileSelector);
  const other = useAppSelector(profileSelector(userId));
  const isExample = useAppSelector(isExampleUserSelector(userId));
  const isOwn = me?.userId === userId;
  const profile: ToldProfile = (isOwn ? me : other) ?? {};
  const { above, below } = sectionsOf(profile, isOfficialUser);
  const isAlone = isOwn || isForceRecommend || isOfficialUser || isAccessFromLive || isExample;
  return (
    <View testID={TestId.ProfileTab}>
      {above.map((section) => (
        <Told key={section.title} {...section} />
      ))}
      {profile.genre && profile.genre.length > 0 && !isAccessFromLive && (
        <HorizontalAppealTagList appealTags={profile.genre} userId={userId} isOwn={isOwn} />
      )}
      {below.map((section) => (
        <Told key={section.title} {...section} />
      ))}
      <Recommended userId={userId} isShown={!isAlone} />
    </View>
  );
}
