import trash from '@assets/icons/delete/delete-icon.webp';

import type { Stories } from '@/catalogue/stories';
import { Text } from '@/components/Text/Text';
import { t } from '@/localization/translate';

import { SwipeRow } from './SwipeRow';

export const stories: Stories = {
  'Swipe it to the left': () => (
    <SwipeRow label={t('memoDeletion.updateAlert.Confirm')} icon={trash} onPress={() => undefined}>
      <Text style={{ padding: 20 }}>{t('memoList.Title')}</Text>
    </SwipeRow>
  ),
};
