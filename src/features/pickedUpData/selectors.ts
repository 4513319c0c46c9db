import type { RootState } from '@/store/rootReducer';

export const pickedUpDataSelector = (userId: number) => (state: RootState) =>
  state.pickedUpData[userId]?.pickedUpData;
export const requestingSelector = (userId: number) => (state: RootState) =>
  Boolean(state.pickedUpData[userId]?.requesting);
export const skipAlertPickupSelector = (userId: number) => (state: RootState) =>
  Boolean(state.pickedUpData[userId]?.skipAlert);
