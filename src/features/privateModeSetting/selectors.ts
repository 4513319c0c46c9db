import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import type { RootState } from '@/store/rootReducer';

export const requestingSelector = (state: RootState) => state.privateModeSetting.requesting;
/** As the service last confirmed it, but for a change that is under way. */
export const isPrivateSelector = (state: RootState): boolean => {
  const { wanted, accepted } = state.privateModeSetting;
  return wanted ?? accepted ?? myProfileSelector(state)?.isPrivate ?? false;
};
