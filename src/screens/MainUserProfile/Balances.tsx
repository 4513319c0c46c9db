/*
 * Draws one row of three labels with what the member has left, chosen by the gender in the
 * profile. Men see likes, points and coins; everyone else sees points, cash and a status label.
 * The amounts come from the profile passed in, while the age status and the country come from the
 * store.
 */
import cash from '@assets/icons/live/cash.webp';
import coin from '@assets/icons/my_page/remain_coin.webp';
import like from '@assets/icons/my_page/remain_like.webp';
import point from '@assets/icons/my_page/remain_point.webp';

import { Gender } from '@/api/gender';
import { ReviewStatus } from '@/api/reviewStatus';
import { PaidProductLabel } from '@/components/PaidProductLabel/PaidProductLabel';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { ageStatusSelector } from '@/features/mainUserProfile/selectors';
import { countrySelector } from '@/features/welcome/selectors';
import { t } from '@/localization/translate';
import { useAppSelector } from '@/store/hooks';

import { StatusLabel } from './StatusLabel';
import { StyledRowWrapper } from './styles';
import { TestId } from './testId';

/** What a member has left. */
export function Balances({ profile }: { profile: MyProfile }) {
  // Both selectors run before the branch although men don't need their values: hooks must be
  // called in the same order at each render.
  const country = useAppSelector(countrySelector);
  const ageStatus = useAppSelector(ageStatusSelector);
  // Built once because both rows hold it: first in the row below, second in the men's.
  const points = (
    <PaidProductLabel
      testID={TestId.RemainPointLabel}
      titleIconImage={point}
      titleText={t('mainUserProfile.RemainingPoints')}
      value={profile.point}
    />
  );
  // Tests for "not a man", so a further gender value would land in this branch as well.
  if (profile.gender !== Gender.Man) {
    return (
      <StyledRowWrapper>
        {points}
        <PaidProductLabel
          titleIconImage={cash}
          titleText={t('preLiveExplanation.RemainCashCaption')}
          value={profile.cash}
        />
        <StatusLabel
          testID={TestId.StatusLabel}
          gender={profile.gender}
          ageStatus={ageStatus as ReviewStatus | undefined}
          country={country}
          quorelPlusMember={profile.quorelPlusMember}
        />
      </StyledRowWrapper>
    );
  }
  return (
    <StyledRowWrapper testID={TestId.MyPurchaseStatus}>
      <PaidProductLabel
        testID={TestId.RemainLikeLabel}
        titleIconImage={like}
        titleText={t('mainUserProfile.RemainingLikes')}
        value={profile.remainRelationCount}
      />
      {points}
      <PaidProductLabel
        titleIconImage={coin}
        titleText={t('mainUserProfile.RemainingCoins')}
        value={profile.coin}
      />
    </StyledRowWrapper>
  );
}
