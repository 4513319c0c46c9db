import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';

interface GoldMemberOnly {
  /** The list from which the member wanted to open somebody. */
  alertType: 'NewUsers' | 'NewestLogin';
  isFreeMember: boolean;
  /** Leads to the plan. */
  onPress: () => void;
}

/** Only gold members open profiles from the lists of the newest. */
export function alertGoldMemberOnly({ alertType, isFreeMember, onPress }: GoldMemberOnly): void {
  const text = (key: string) => t(`searchResult.alertGoldMemberOnly.${key}`);
  showAlert(text('Title'), text(isFreeMember ? 'Message' : `MessageFor${alertType}`), [
    { text: text('Close'), style: 'cancel' },
    { text: text('ShowDetail'), onPress },
  ]);
}
