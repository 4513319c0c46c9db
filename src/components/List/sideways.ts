import { createContext } from 'react';

/** Whether a finger that goes sideways turns the page on which a list stands, rather than scrolls. */
export const TurnsSideways = createContext(false);
