import type { RootState } from '@/store/rootReducer';
import { joinedSections } from '@/workflow/pages';

export const pageNumberSelector = (state: RootState) => state.visitors.pageNumber;
export const visitorListSelector = (state: RootState) =>
  joinedSections(state.visitors.visitorList, 'visitDate');
