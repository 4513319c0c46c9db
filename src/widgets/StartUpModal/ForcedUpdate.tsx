/*
 * Draws a dialog whose single button opens the store page for the platform. It is visible for as
 * long as it is rendered and passes no way to close it, so only the caller can take it away.
 */
import { FadeModal } from '@/components/FadeModal/FadeModal';
import { t } from '@/localization/translate';
import { device } from '@/platform/device/device';
import { openLink } from '@/platform/links/links';

import { StyledBody, StyledButton, StyledCard, StyledMargin, StyledTitle } from './styles';

/** The client's own pages in the two stores. */
export const StoreURI = {
  Ios: 'https://apps.apple.com/jp/app/quorel/id0000000000',
  Android: 'https://play.google.com/store/apps/details?id=app.quorel.client',
} as const;

/**
 * Every platform type other than ios gets the Android page. A link that fails to open is
 * swallowed: the dialog stays, and the button can be pressed again.
 */
const openStore = () =>
  void openLink(device.platformType === 'ios' ? StoreURI.Ios : StoreURI.Android).catch(() => undefined);

/** This version can't go on: the only way is a new one. */
export const ForcedUpdate = () => (
  <FadeModal name={t('startUpModal.forcedUpdate.Title')} isVisible>
    <StyledMargin>
      <StyledCard>
        <StyledTitle>{t('startUpModal.forcedUpdate.Title')}</StyledTitle>
        <StyledBody>{t('startUpModal.forcedUpdate.Body')}</StyledBody>
        <StyledButton onPress={openStore}>{t('startUpModal.forcedUpdate.Button')}</StyledButton>
      </StyledCard>
    </StyledMargin>
  </FadeModal>
);
