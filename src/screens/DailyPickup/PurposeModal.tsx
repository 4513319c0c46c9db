import picture from '@assets/backgrounds/daily_pickup_modal.webp';

import { balanced } from '@/components/balanced';
import { FadeModal } from '@/components/FadeModal/FadeModal';
import { GoBackCloseButton } from '@/components/GoBackCloseButton/GoBackCloseButton';
import { NextButton } from '@/components/NextButton/NextButton';

import {
  StyledPanel,
  StyledPanelDescription,
  StyledPanelPicture,
  StyledPanelTexts,
  StyledPanelTitle,
} from './styles';

interface PurposeModalProps {
  visible: boolean;
  title: string;
  description: string;
  submitLabel: string;
  onClose: () => void;
  onSubmit: () => void;
}

/** Offers one thing, with a picture. */
export const PurposeModal = ({
  visible,
  title,
  description,
  submitLabel,
  onClose,
  onSubmit,
}: PurposeModalProps) => (
  <FadeModal name={title} isVisible={visible}>
    <StyledPanel>
      <StyledPanelPicture source={picture} resizeMode="cover" />
      <StyledPanelTexts>
        <StyledPanelTitle {...balanced}>{title}</StyledPanelTitle>
        <StyledPanelDescription {...balanced}>{description}</StyledPanelDescription>
        <NextButton onPress={onSubmit}>{submitLabel}</NextButton>
      </StyledPanelTexts>
    </StyledPanel>
    <GoBackCloseButton white onPress={onClose} />
  </FadeModal>
);
