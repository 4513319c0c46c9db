import { combineReducers } from 'redux';

import { instantDatesReducer } from './instantDates/reducer';
import { meetUpListReducer } from './list/reducer';
import { mastersReducer } from './masters/reducer';
import { offersReducer } from './offers/reducer';
import { ownPostReducer } from './ownPost/reducer';

/** The meet-up board. What is held together here lives apart: a list that begins anew takes nothing else with it. */
export const meetUpReducer = combineReducers({
  list: meetUpListReducer,
  ownPost: ownPostReducer,
  instantDates: instantDatesReducer,
  offers: offersReducer,
  masters: mastersReducer,
});
