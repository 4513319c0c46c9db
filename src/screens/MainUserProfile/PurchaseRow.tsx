/*
 * Gathers what purchasesOf needs and turns its answer into buttons: the profile comes from the
 * parent, the country from a hook and the two proof statuses from the store. Nothing is remembered
 * here, so a changed status leads to a new list at the next render.
 */
import { CommonPurchaseButton } from '@/components/PurchaseButton/CommonPurchaseButton';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { ageStatusSelector } from '@/features/mainUserProfile/selectors';
import { latestStatusSelector } from '@/features/selfCertification/selectors';
import { t } from '@/localization/translate';
import { useAppSelector } from '@/store/hooks';
import { useUserCountry } from '@/widgets/hooks/useUserCountry';

import { purchasesOf } from './purchases';
import { StyledRowWrapper } from './styles';

/** What can be bought, exchanged or proved next. */
export function PurchaseRow({ profile }: { profile: MyProfile }) {
  const country = useUserCountry();
  const ageStatus = useAppSelector(ageStatusSelector);
  // At most one entry has no name, the plus membership, so "plus" is a unique key below.
  const selfStatus = useAppSelector(latestStatusSelector);
  return (
    <StyledRowWrapper>
      {purchasesOf({ profile, country, ageStatus, selfStatus }).map(({ name, testID, isFree, open }) => (
        <CommonPurchaseButton
          key={name ?? 'plus'}
          buttonText={name && t(`mainUserProfile.${name}`)}
          quorelPlusButton={!name}
          hidePlusButton={isFree}
          testID={testID}
          onPress={open}
        />
      ))}
    </StyledRowWrapper>
  );
}
