import type { ReactNode } from 'react';

import { goBackFrom } from '@/routes/navigateTo';
import type { RouteName } from '@/routes/routeName';

import { SavedToast, SavingIndicator } from './SavedToast';
import { StyledScreen } from './styles';

interface EditorFrameProps {
  route: RouteName;
  /** What was entered here is saved: the editor says so and closes. */
  isSaved: boolean;
  testID: string;
  children: ReactNode;
}

/** The screen of an editor for a single value. */
export const EditorFrame = ({ route, isSaved, testID, children }: EditorFrameProps) => (
  <StyledScreen testID={testID}>
    {isSaved && <SavedToast onCompletion={() => goBackFrom(route)} />}
    {children}
    <SavingIndicator />
  </StyledScreen>
);
