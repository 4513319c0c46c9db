import type { RootState } from '@/store/rootReducer';

export const missionListSelector = (state: RootState) => state.missionList;
export const userMissionsSelector = (state: RootState) => state.missionList.userMissions;
