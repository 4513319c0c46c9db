import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import check from '@assets/icons/profile-detail/check.webp';

import { CompletionToast } from '@/components/CompletionToast/CompletionToast';
import { t } from '@/localization/translate';
import { goBackFrom } from '@/routes/navigateTo';
import type { RouteName } from '@/routes/routeName';

import { SavingIndicator } from './SavingIndicator';
import { StyledScreen } from './styles';

const styles = StyleSheet.create({ editor: { flex: 1 } });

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
    {isSaved && (
      <CompletionToast
        icon={check}
        message={t('editUserProfile.toastText.Saved')}
        onCompletion={() => goBackFrom(route)}
      />
    )}
    {/* What would be added now is gone when the editor closes. */}
    <View style={styles.editor} pointerEvents={isSaved ? 'none' : 'auto'}>
      {children}
    </View>
    <SavingIndicator />
  </StyledScreen>
);
