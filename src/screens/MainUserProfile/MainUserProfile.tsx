import { useFocusEffect, useScrollToTop } from '@react-navigation/native';
import { useCallback, useRef, type ComponentRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import coin from '@assets/icons/my_page/remain_coin.webp';
import like from '@assets/icons/my_page/remain_like.webp';
import point from '@assets/icons/my_page/remain_point.webp';

import { Gender } from '@/api/gender';
import { ReviewStatus } from '@/api/reviewStatus';
import { fetchMyProfileRequested } from '@/features/mainUserProfile/actions';
import {
  mainImageSelector,
  mainImageStatusSelector,
  myProfileSelector,
} from '@/features/mainUserProfile/selectors';
import { countrySelector } from '@/features/welcome/selectors';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';

import { MyPageSelfProfile } from './MyPageSelfProfile';
import { PaidProductLabel } from './PaidProductLabel';
import { StatusLabel } from './StatusLabel';
import { TestId } from './testId';

const styles = StyleSheet.create({
  card: {
    backgroundColor: theme.colors.white.hex,
    borderBottomLeftRadius: unit * 5,
    borderBottomRightRadius: unit * 5,
    boxShadow: theme.boxShadow.general,
    elevation: 10,
    paddingBottom: unit * 5,
  },
  row: { flexDirection: 'row', paddingHorizontal: unit * 10 },
});

/** The member's own page. */
export function MainUserProfile() {
  const dispatch = useAppDispatch();
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  const profile = useAppSelector(myProfileSelector);
  const image = useAppSelector(mainImageSelector);
  const isPending = useAppSelector(mainImageStatusSelector) === ReviewStatus.Pending;
  const country = useAppSelector(countrySelector);
  useScrollToTop(scroller);
  useFocusEffect(useCallback(() => void dispatch(fetchMyProfileRequested()), [dispatch]));
  if (!profile) return null;

  const points = (
    <PaidProductLabel
      testID={TestId.RemainPointLabel}
      titleIconImage={point}
      titleText={t('mainUserProfile.RemainingPoints')}
      value={profile.point}
    />
  );
  return (
    <ScrollView ref={scroller} testID={TestId.MyPageScrollWrapper}>
      <View style={styles.card}>
        <MyPageSelfProfile
          testID={TestId.MyProfile}
          profileImageUrl={image}
          overlayText={isPending ? t('common.Pending') : undefined}
          loginUserName={profile.name}
          isPrivate={profile.isPrivate}
          isYellowcard={profile.isYellowcard}
          gender={profile.gender}
          age={profile.age}
          userId={profile.userId}
          isVip={profile.isVip}
          onlyGoldChargingMember={profile.onlyGoldChargingMember}
          purchasedMember={profile.normalChargingMember}
        />
        {profile.gender === Gender.Man ? (
          <View testID={TestId.MyPurchaseStatus} style={styles.row}>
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
          </View>
        ) : (
          <View style={styles.row}>
            {points}
            <StatusLabel
              testID={TestId.StatusLabel}
              gender={profile.gender}
              ageStatus={profile.ageConfirmedAt ? ReviewStatus.Accepted : ReviewStatus.Blanked}
              country={country}
              quorelPlusMember={profile.quorelPlusMember}
            />
          </View>
        )}
      </View>
    </ScrollView>
  );
}
