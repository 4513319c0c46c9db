/*
 * Draws a row that opens the member's own profile in the detail screen. The route parameters are
 * gathered from the store at the moment of the press and marked as the member's own.
 */
import arrow from '@assets/icons/arrow-right.webp';

import {
  mainImageSelector,
  myProfileSelector,
  personalInfoSelector,
} from '@/features/mainUserProfile/selectors';
import { TransitionSource } from '@/features/profileDetail/transitionSource';
import { t } from '@/localization/translate';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { getState } from '@/store/instance';

import { StyledArrow, StyledRow, StyledRowText } from './styles';

function openPreview() {
  // Read on the press and not through a hook, so the row needn't render again when the profile
  // changes and still passes on the latest values.
  const state = getState();
  const me = myProfileSelector(state);
  // Without a loaded profile there is no userId to open, so the press does nothing.
  if (!me) return;
  const { userId, isOnline, city, age, isVip } = me;
  navigateTo(RouteName.ProfileDetail, {
    userId,
    name: personalInfoSelector(state)?.name ?? me.name,
    imageUrl: mainImageSelector(state),
    isOnline,
    city,
    age,
    isVip,
    isYellowcard: false,
    transitionSource: TransitionSource.Self,
    searchResultsReducerKey: '',
    isOwnProfile: true,
  });
}

/** Leads to the own profile as others see it. */
export const CheckProfileView = () => (
  <StyledRow onPress={openPreview}>
    <StyledRowText>{t('editUserProfile.checkProfile')}</StyledRowText>
    <StyledArrow source={arrow} resizeMode="contain" />
  </StyledRow>
);
