import { Gender } from '@/api/gender';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { AccessFrom } from '@/routes/billingPages';
import { getState } from '@/store/instance';
import { offerPlans } from '@/widgets/offerPlans/offerPlans';
import { stayHere } from '@/widgets/ProfileFooter/stayHere';

const points = { [Gender.Man]: 10, [Gender.Woman]: 5 };

interface Answers {
  onOpen: () => void;
  /** The member would rather not. */
  onLeave: () => void;
}

/** Asks before points are spent on what the service knows of a member. Men also learn which plan needs none. */
export function askToOpen({ onOpen, onLeave }: Answers): void {
  stayHere();
  const me = myProfileSelector(getState());
  const gender = me?.gender ?? Gender.Man;
  // Men see the date feedback with the gold plan only.
  const seesFeedback = gender === Gender.Woman || me?.goldChargingMember || me?.isVip;
  const text = (key: string) => t(`profileDetail.pickedUpData.alert.${key}`, { pointNum: points[gender] });
  const plan = {
    text: text(me?.goldChargingMember ? 'CheckVipPlan' : 'CheckGoldPlan'),
    onPress: () => {
      onLeave();
      offerPlans(AccessFrom.PickupData);
    },
  };
  showAlert(
    text('Title'),
    text(seesFeedback ? 'Body' : 'BodyWithoutGold'),
    [
      { text: text('DismissText'), style: 'cancel', onPress: onLeave },
      { text: text('ConfirmText'), onPress: onOpen },
      ...(gender === Gender.Man ? [plan] : []),
    ],
    { cancelable: false },
  );
}
