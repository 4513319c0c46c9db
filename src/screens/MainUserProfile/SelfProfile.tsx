/*
 * Joins the member's row to the store and to navigation. The photo and its review status come from
 * the store, the rest from the profile given by the parent. Tapping the private mode icon opens an
 * alert first, and only confirming it leads to the settings screen.
 */
import { useState } from 'react';

import { ReviewStatus } from '@/api/reviewStatus';
import { CommonAlert } from '@/components/CommonAlert/CommonAlert';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { mainImageSelector, mainImageStatusSelector } from '@/features/mainUserProfile/selectors';
import { t } from '@/localization/translate';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppSelector } from '@/store/hooks';

import { MyPageSelfProfile } from './MyPageSelfProfile';
import { TestId } from './testId';

/**
 * Needs nothing from the component, so one function serves each render.
 */
const openEditor = () => navigateTo(RouteName.EditUserProfileNavigator);

/** Who the member is, with the ways to change it. */
export function SelfProfile({ profile }: { profile: MyProfile }) {
  const image = useAppSelector(mainImageSelector);
  // Pending alone puts a text over the photo; with another status the overlay stays undefined.
  const isPending = useAppSelector(mainImageStatusSelector) === ReviewStatus.Pending;
  // Set by a tap on the icon and cleared by both answers of the alert.
  const [isExplained, setExplained] = useState(false);
  const text = (key: string) => t(`mainUserProfile.PrivateMode.${key}`);
  return (
    <>
      <MyPageSelfProfile
        testID={TestId.MyProfile}
        profileImageUrl={image}
        overlayText={isPending ? t('common.Pending') : undefined}
        loginUserName={profile.name}
        onEditprofileButtonPress={openEditor}
        isPrivate={profile.isPrivate}
        onPrivateModeIconPress={() => setExplained(true)}
        isYellowcard={profile.isYellowcard}
        gender={profile.gender}
        age={profile.age}
        userId={profile.userId}
        isVip={profile.isVip}
        onlyGoldChargingMember={profile.onlyGoldChargingMember}
        purchasedMember={profile.normalChargingMember}
      />
      <CommonAlert
        isOpen={isExplained}
        alertHeader={text('AlertTitle')}
        alertBody={text('AlertBody')}
        confirmText={text('AlertSettingButton')}
        onConfirm={() => {
          // Closed before leaving, because a screen can stay mounted beneath the next one and
          // would still show the alert on return.
          setExplained(false);
          navigateTo(RouteName.PrivateMode);
        }}
        dismissText={text('AlertCancel')}
        onDismiss={() => setExplained(false)}
      />
    </>
  );
}
