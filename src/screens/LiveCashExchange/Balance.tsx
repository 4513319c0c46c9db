import type { ReactNode } from 'react';

import cashIcon from '@assets/icons/live/cash.webp';

import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { t } from '@/localization/translate';
import { useAppSelector } from '@/store/hooks';

import { StyledBalance, StyledCaption, StyledCash, StyledCashIcon, StyledLine, StyledUnit } from './styles';

/** What the member has earned and not asked for yet. */
export function Balance({ children }: { children: ReactNode }) {
  const cash = useAppSelector(myProfileSelector)?.cash;
  return (
    <StyledBalance>
      <StyledCaption>
        <StyledCashIcon source={cashIcon} />
        <StyledLine>{t('liveCash.RemainCashCaption')}</StyledLine>
      </StyledCaption>
      <StyledCash>
        {cash ?? ''} <StyledUnit>{t('liveCash.Cash')}</StyledUnit>
      </StyledCash>
      {children}
    </StyledBalance>
  );
}
