import memo from '@assets/icons/my_page/mypage_memo.webp';

import type { Stories } from '@/catalogue/stories';
import { t } from '@/localization/translate';
import { theme } from '@/theme/theme';

import { Tag } from './Tag';

export const stories: Stories = {
  Open: () => <Tag text={t('common.next')} image={memo} />,
  Selected: () => <Tag text={t('common.next')} image={memo} selected />,
  'Other colour': () => <Tag text={t('common.next')} notSelectedTextColor={theme.colors.greyText.hex} />,
  'Fixed choice': () => <Tag text={t('common.next')} selected disabled />,
};
