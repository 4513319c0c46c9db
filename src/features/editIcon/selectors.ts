import type { RootState } from '@/store/rootReducer';

export const iconNameSelector = (state: RootState) => state.editIcon.iconName;
