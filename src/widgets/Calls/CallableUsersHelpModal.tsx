import { StyleSheet } from 'react-native';

import phone from '@assets/icons/calls/callable_users_help.webp';

import { Gender } from '@/api/gender';
import { ExplainingSheet } from '@/components/ExplainingSheet/ExplainingSheet';
import { Text } from '@/components/Text/Text';
import { myProfileGenderSelector } from '@/features/mainUserProfile/selectors';
import { t } from '@/localization/translate';
import { useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';

const styles = StyleSheet.create({
  lead: { marginTop: 8 * unit, fontWeight: theme.fontWeights.bold.numerical },
  text: { marginVertical: 5 * unit, lineHeight: 11 * unit },
});

interface CallableUsersHelpModalProps {
  isVisible: boolean;
  onDismiss: () => void;
}

/** Who stands in the strip above the conversations, and what a call costs. */
export function CallableUsersHelpModal({ isVisible, onDismiss }: CallableUsersHelpModalProps) {
  const isMan = useAppSelector(myProfileGenderSelector) === Gender.Man;
  const text = (name: string) => t(`messages.callableUserHelp.${isMan ? 'male' : 'female'}.${name}`);
  return (
    <ExplainingSheet
      visible={isVisible}
      onDismiss={onDismiss}
      picture={phone}
      caption={text('Title1')}
      title={text('Title2')}
    >
      <Text style={styles.lead}>{text('Description1')}</Text>
      <Text style={styles.text}>{text('Description2')}</Text>
    </ExplainingSheet>
  );
}
