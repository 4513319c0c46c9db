import { featureFlagSelector } from '@/features/foregroundValidation/selectors';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { currentRouteName } from '@/routes/navigationRef';
import { RouteName } from '@/routes/routeName';
import { getState } from '@/store/instance';
import type { RootState } from '@/store/rootReducer';

const isPremiumLookOn = featureFlagSelector('user_list_gold_vip_color_enabled');

/** The service has the look turned on, and the member has the gold or the VIP plan. */
export function premiumMemberSelector(state: RootState): boolean {
  const profile = myProfileSelector(state);
  return isPremiumLookOn(state) && Boolean(profile?.goldChargingMember || profile?.isVip);
}

export const isPremiumRoute = (name: string | undefined): boolean =>
  name !== undefined && (name.startsWith('SearchResult') || name === RouteName.GenreList);

/** Whether the screen in front has the premium look at this moment; nothing follows a later change. */
export const hasPremiumLook = (): boolean =>
  isPremiumRoute(currentRouteName()) && premiumMemberSelector(getState());
