/*
 * Sets three tiles in one row, which they share equally through their `flex: 1`. They show a tile
 * without a badge, one whose count of 120 is cut to "99+", and one with a gradient, white text and
 * a badge of 3.
 */
import { View } from 'react-native';

import footprint from '@assets/icons/my_page/mypage_foot_print.webp';
import memo from '@assets/icons/my_page/mypage_memo.webp';
import plus from '@assets/icons/my_page/plus.webp';

import type { Stories } from '@/catalogue/stories';
import { t } from '@/localization/translate';
import { theme } from '@/theme/theme';

import { MyMenuButton } from './MyMenuButton';

const { quorelPurpleGradientStart, quorelPurpleGradientEnd, white } = theme.colors;

export const stories: Stories = {
  'Three tiles': () => (
    <View style={{ flexDirection: 'row' }}>
      <MyMenuButton iconImage={memo} text={t('common.Menu')} />
      <MyMenuButton iconImage={footprint} text={t('common.SeeMore')} unreadCount={120} />
      <MyMenuButton
        iconImage={plus}
        text={t('common.next')}
        textStyle={{ color: white.hex }}
        unreadCount={3}
        linearGradientColors={[quorelPurpleGradientStart.hex, quorelPurpleGradientEnd.hex]}
      />
    </View>
  ),
};
