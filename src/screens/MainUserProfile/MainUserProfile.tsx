/*
 * Puts My Page together from its sections and asks for their data. At each focus it dispatches the
 * requests in `shown`; the replies reach the page and its sections through the store. The profile
 * governs the rest: until it is there nothing is drawn, and then it is handed down to the sections
 * that need it. Gender and country decide which of the optional parts appear. The page's own state
 * is one flag, which links a refused tile in the menu to the alert.
 */
import { useFocusEffect, useScrollToTop } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState, type ComponentRef } from 'react';
import { ScrollView } from 'react-native';

import arrow from '@assets/icons/arrow-right.webp';
import safetyCenter from '@assets/images/safety_center/safety_center_icon.webp';

import { Gender } from '@/api/gender';
import { CountryCode, isJapan } from '@/api/servers';
import { OneAtATime } from '@/components/Overlay/OneAtATime';
import { statusRequested as ageStatusRequested } from '@/features/ageCertification/actions';
import { statusRequested as incomeStatusRequested } from '@/features/incomeCertification/actions';
import { KarteView } from '@/features/karte/views';
import { fetchAutoChargeSettingRequest } from '@/features/billing/actions';
import {
  fetchBannerRequested,
  fetchMyProfileRequested,
  fetchUnreadNotificationRequested,
  fetchUnreadVisitorRequested,
} from '@/features/mainUserProfile/actions';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { visibleDailyPickupModal } from '@/features/register/actions';
import { fetchUserMissionsRequested } from '@/features/missionList/actions';
import { selfCertStatusRequested } from '@/features/selfCertification/actions';
import { countrySelector } from '@/features/welcome/selectors';
import { t } from '@/localization/translate';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme } from '@/theme/theme';
import { AppointmentAlert } from '@/widgets/AppointmentAlert/AppointmentAlert';
import { BoostStatusBanner } from '@/widgets/BoostStatusBanner/BoostStatusBanner';
import { useKarteTracking } from '@/widgets/hooks/useKarteTracking';

import { Balances } from './Balances';
import { BannerStrip } from './BannerStrip';
import { GoldMemberPrModal, useGoldMemberPr } from './GoldMemberPrModal';
import { LiveBanner } from './LiveBanner';
import { MenuGrid } from './MenuGrid';
import { MissionSection } from './MissionSection';
import { MyPageYellowCardBanner } from './MyPageYellowCardBanner';
import { PointPassModeRow } from './PointPassModeRow';
import { PurchaseRow } from './PurchaseRow';
import { SelfProfile } from './SelfProfile';
import {
  StyledArrowRightIcon,
  StyledHeaderWrapper,
  StyledSafetyCenterButton,
  StyledSafetyCenterIcon,
  StyledSafetyCenterText,
} from './styles';
import { TestId } from './testId';

/** All that the page shows, asked for anew at each visit. */
const shown = [
  fetchMyProfileRequested,
  ageStatusRequested,
  selfCertStatusRequested,
  fetchUnreadVisitorRequested,
  fetchUnreadNotificationRequested,
  fetchBannerRequested,
  incomeStatusRequested,
  fetchAutoChargeSettingRequest,
  fetchUserMissionsRequested,
];

/** The member's own page: who they are, what they have, what is new, and the way to everything else. */
export function MainUserProfile() {
  const dispatch = useAppDispatch();
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  const profile = useAppSelector(myProfileSelector);
  const country = useAppSelector(countrySelector);
  // MenuGrid raises this flag when a member without appointments presses that tile.
  // AppointmentAlert gets the setter too, so that it can lower the flag again.
  const [isAppointmentRefused, setAppointmentRefused] = useState(false);
  // A press on the tab that is already active scrolls the page back to its top, through the ref
  // given to the ScrollView.
  useScrollToTop(scroller);
  // useCallback is essential here: with a new function at each render the focus effect would run
  // again, and as each reply renders the page anew, the requests would repeat without end.
  useFocusEffect(useCallback(() => shown.forEach((ask) => dispatch(ask())), [dispatch]));
  // Runs once when the page mounts, not at each visit like the requests above. `void` keeps the
  // effect from returning the dispatched action, which React would take for a clean-up function.
  useEffect(() => void dispatch(visibleDailyPickupModal(true)), [dispatch]);
  useKarteTracking(KarteView.configuration);
  // Gets the profile even while it is undefined, because it has to see the first one arrive to
  // tell a new plan from one the member already had.
  useGoldMemberPr(profile);
  // Has to stay below all the hooks: a return above any of them would change their number once the
  // profile arrives, and React would throw.
  if (!profile) return null;

  const isMan = profile.gender === Gender.Man;
  // False as long as no country is known. A woman elsewhere, or a man in Japan, doesn't get the
  // live banner.
  const canBroadcast = profile.gender === Gender.Woman && country?.country_code === CountryCode.JP;
  // The alert and the gold offer stand beside the ScrollView, so they don't scroll with the page.
  // useGoldMemberPr runs for every member, but the offer it raises is mounted just for men in
  // Japan.
  return (
    <>
      <ScrollView ref={scroller} testID={TestId.Wrapper}>
        <StyledHeaderWrapper>
          {profile.isYellowcard && <MyPageYellowCardBanner />}
          <SelfProfile profile={profile} />
          <StyledSafetyCenterButton onPress={() => navigateTo(RouteName.SafetyCenter)}>
            <StyledSafetyCenterIcon source={safetyCenter} resizeMode="contain" />
            <StyledSafetyCenterText>{t('mainUserProfile.SafetyCenter')}</StyledSafetyCenterText>
            <StyledArrowRightIcon source={arrow} resizeMode="contain" tintColor={theme.colors.white.hex} />
          </StyledSafetyCenterButton>
          <Balances profile={profile} />
          <PurchaseRow profile={profile} />
          {isMan && <PointPassModeRow />}
          <MissionSection />
        </StyledHeaderWrapper>
        <BoostStatusBanner boostStatus={profile.boostStatus} />
        <MenuGrid profile={profile} onAppointmentsRefused={() => setAppointmentRefused(true)} />
        {canBroadcast && <LiveBanner />}
        <BannerStrip />
      </ScrollView>
      <AppointmentAlert
        showAppointmentAlert={isAppointmentRefused}
        setShowAppointmentAlert={setAppointmentRefused}
      />
      {isMan && isJapan(country) && (
        <OneAtATime>
          <GoldMemberPrModal />
        </OneAtATime>
      )}
    </>
  );
}
