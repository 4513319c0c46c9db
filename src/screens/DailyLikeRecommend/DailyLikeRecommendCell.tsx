/*
 * Draws one member of the recommendation list as two separate press areas: the portrait and texts
 * open the profile, the mark toggles the selection. The cell holds no state; whether it is checked
 * comes from the list, and a tap on the mark only reports the id. Being memoised, it renders again
 * only when one of its three props changes.
 */
import { memo } from 'react';

import check from '@assets/icons/daily_like_recommend/check.webp';
import uncheck from '@assets/icons/daily_like_recommend/uncheck.webp';

import { getDefaultAvatarIcon } from '@/components/DefaultAvatar/getDefaultAvatarIcon';
import { Portrait } from '@/components/ProfileImage/Portrait';
import type { UnparsedDailyPickupUsers } from '@/features/dailyPickup/records';
import { TransitionSource } from '@/features/profileDetail/transitionSource';
import { memberLine, spokenMember } from '@/localization/memberLine';
import { t } from '@/localization/translate';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { unit } from '@/theme/theme';

import {
  StyledCheck,
  StyledCheckIcon,
  StyledIncome,
  StyledMember,
  StyledName,
  StyledRow,
  StyledTexts,
} from './styles';

interface DailyLikeRecommendCellProps {
  profile: UnparsedDailyPickupUsers;
  checked: boolean;
  /**
   * Receives the id so that the list can hand the same function to every row; a new closure for
   * each row would defeat the memo.
   */
  onPress: (userId: number) => void;
}

/**
 * Shared by all rows and given to the portrait as a number, since it is a prop and not part of a
 * style.
 */
const side = 30 * unit;

/** One of those who are liked together; the mark leaves them out. */
export const DailyLikeRecommendCell = memo(function DailyLikeRecommendCell({
  profile,
  checked,
  onPress,
}: DailyLikeRecommendCellProps) {
  // Renames the service's fields to those that the helpers and the profile route take.
  const { user_id: userId, name, sex_enum: gender, age, prof_address: city } = profile;
  // A missing or empty address becomes undefined, never a source with an empty uri. The portrait
  // then gets no picture, and the profile route gets a default avatar instead.
  const photo = profile.profile_image ? { uri: profile.profile_image } : undefined;
  const title = memberLine({ name, age, city });
  // Passes on what the row already knows, so the profile screen has a name and a picture to show
  // from the start.
  const open = () =>
    navigateTo(RouteName.DailyLikeRecommendProfileDetail, {
      userId,
      name,
      age,
      city,
      imageUrl: photo ?? getDefaultAvatarIcon({ gender, age, userId }),
      transitionSource: TransitionSource.DailyLikeRecommend,
    });
  return (
    <StyledRow>
      <StyledMember accessibilityLabel={spokenMember({ name, age, city }, profile.yellowcard)} onPress={open}>
        <Portrait
          imageUrl={photo}
          side={side}
          gender={gender}
          age={age}
          userId={userId}
          isYellowcard={profile.yellowcard}
        />
        <StyledTexts>
          <StyledName numberOfLines={1} adjustsFontSizeToFit>
            {title}
          </StyledName>
          {Boolean(profile.prof_annual_income) && <StyledIncome>{profile.prof_annual_income}</StyledIncome>}
        </StyledTexts>
      </StyledMember>
      <StyledCheck
        accessibilityRole="checkbox"
        accessibilityLabel={t('dailyLikeRecommend.Select', { name })}
        aria-checked={checked}
        onPress={() => onPress(userId)}
      >
        <StyledCheckIcon source={checked ? check : uncheck} resizeMode="contain" />
      </StyledCheck>
    </StyledRow>
  );
});
