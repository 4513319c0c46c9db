/*
 * Shows a banner that goes away when tapped anywhere, as the press handler sits on the whole
 * banner and the close icon is only a picture.
 */
import { useState } from 'react';

import close from '@assets/icons/boost/close.webp';

import { t } from '@/localization/translate';
import { theme } from '@/theme/theme';

import { StyledYellowCardBanner, StyledYellowCardCloseIcon, StyledYellowCardText } from './styles';

/** Says that the member got a yellow card, until they tap it away. */
export function MyPageYellowCardBanner() {
  // Lives in this component alone, so a new mount shows the banner again.
  const [isVisible, setVisible] = useState(true);
  if (!isVisible) return null;
  return (
    <StyledYellowCardBanner onPress={() => setVisible(false)}>
      <StyledYellowCardText>{t('mainUserProfile.YellowCardBanner')}</StyledYellowCardText>
      <StyledYellowCardCloseIcon
        source={close}
        resizeMode="contain"
        tintColor={theme.colors.primaryText.hex}
      />
    </StyledYellowCardBanner>
  );
}
