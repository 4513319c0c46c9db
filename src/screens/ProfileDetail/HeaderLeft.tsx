import arrow from '@assets/icons/arrow-left.webp';

import { t } from '@/localization/translate';

import { StyledHeaderButton, StyledHeaderIcon } from './styles';

export const HeaderLeft = ({ onPress }: { onPress: () => void }) => (
  <StyledHeaderButton accessibilityLabel={t('common.Return')} onPress={onPress}>
    <StyledHeaderIcon source={arrow} resizeMode="contain" />
  </StyledHeaderButton>
);
