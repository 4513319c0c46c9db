import { useNavigation } from '@react-navigation/native';

import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';

/** Says that the staff have the documents now; the flow then closes, unless the member has left it already. */
export function useSentAlert(textKey: string): () => void {
  const flow = useNavigation().getParent();
  return () =>
    showAlert(t(`${textKey}.Title`), t(`${textKey}.Body`), [
      { text: t(`${textKey}.Confirm`), onPress: () => flow?.isFocused() && flow.goBack() },
    ]);
}
