import close from '@assets/icons/schedule/close.webp';

import { FadeModal } from '@/components/FadeModal/FadeModal';
import { FullWidthImage } from '@/components/FullWidthImage/FullWidthImage';
import { appointmentHelpSource } from '@/localization/localizedImages';
import { t } from '@/localization/translate';

import { StyledIcon, StyledIconButton } from './styles';

interface QuestionModalProps {
  visible: boolean;
  onDismiss: () => void;
}

/** Explains in a picture how two members come to a date. */
export const QuestionModal = ({ visible, onDismiss }: QuestionModalProps) => (
  <FadeModal isVisible={visible} name={t('schedule.post.Help')} onDismiss={onDismiss}>
    <FullWidthImage
      source={appointmentHelpSource}
      accessibilityRole="image"
      accessibilityLabel={t('schedule.post.SubTitle')}
      style={{ width: '80%' }}
    />
    <StyledIconButton accessibilityLabel={t('common.Close')} onPress={onDismiss} style={{ marginTop: 12 }}>
      <StyledIcon source={close} $side={32} />
    </StyledIconButton>
  </FadeModal>
);
