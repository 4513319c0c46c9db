/*
 * Catalogue entry for the badge with its translated text.
 */
import { View } from 'react-native';

import type { Stories } from '@/catalogue/stories';
import { t } from '@/localization/translate';

import { FilterGoldMemberBadge } from './FilterGoldMemberBadge';

/**
 * In a row the badge is only as wide as its text; a column would stretch it across.
 */
export const stories: Stories = {
  Badge: () => (
    <View style={{ flexDirection: 'row' }}>
      <FilterGoldMemberBadge badgeText={t('searchFilter.OnlyGoldMember')} />
    </View>
  ),
};
