/*
 * Shows a card with a lock picture, a title, a caption and a start button inside a fading modal,
 * and a close button below the card. It keeps no state of its own: the parent owns the visibility
 * and hears of the presses through its callbacks.
 */
import close from '@assets/icons/boost/close.webp';
import lock from '@assets/images/dummy/lock.webp';

import { FadeModal } from '@/components/FadeModal/FadeModal';
import { t } from '@/localization/translate';
import { StyledMaleStartButtonText, StyledStartButton } from '@/components/StartButton/StartButton';

import {
  StyledCaption,
  StyledCard,
  StyledClose,
  StyledCloseIcon,
  StyledInvitation,
  StyledLock,
  StyledTitle,
} from './styles';

interface Props {
  isVisible: boolean;
  onStart: () => void;
  /**
   * A press on the close button does no more than call this, so the modal stays up until the
   * parent answers by turning isVisible false. onHidden goes to FadeModal instead and isn't tied
   * to a button here.
   */
  onClose: () => void;
  onHidden: () => void;
}

/** Every tap on the example members ends here. */
export const Invitation = ({ isVisible, onStart, onClose, onHidden }: Props) => (
  <FadeModal name={t('registrationDummyModal.Title')} isVisible={isVisible} onHidden={onHidden}>
    <StyledInvitation>
      <StyledCard>
        <StyledLock source={lock} />
        <StyledTitle>{t('registrationDummyModal.Title')}</StyledTitle>
        <StyledCaption>{t('registrationDummyModal.Caption')}</StyledCaption>
        <StyledStartButton fullWidth onPress={onStart}>
          <StyledMaleStartButtonText>{t('registrationDummyModal.Button')}</StyledMaleStartButtonText>
        </StyledStartButton>
      </StyledCard>
      <StyledClose accessibilityRole="button" accessibilityLabel={t('common.Close')} onPress={onClose}>
        <StyledCloseIcon source={close} />
      </StyledClose>
    </StyledInvitation>
  </FadeModal>
);
