import { useState, type ReactNode } from 'react';

import question from '@assets/icons/schedule/question.webp';

import { FadeModal } from '@/components/FadeModal/FadeModal';
import { KeptRoom } from '@/components/FrontView/KeptRoom';
import { ToggleSwitcher } from '@/components/ToggleSwitcher/ToggleSwitcher';
import { updateAutoChargeSettingRequest } from '@/features/billing/actions';
import {
  autoChargeSettingSelector,
  isAutoChargeChangingSelector,
  isAutoChargeOnSelector,
} from '@/features/billing/selectors';
import { pointPassModeHelpSource } from '@/localization/localizedImages';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import {
  StyledClose,
  StyledHelp,
  StyledHelpButton,
  StyledHelpIcon,
  StyledHelpImage,
  StyledRow,
} from './styles';

const text = (name: string) => t(`lackOfPointsModal.${name}`);

/** Without a card there is nothing to charge: the member registers one first. */
function askForCard(url: string | undefined): void {
  const alert = (name: string) => text(`CreditCardRegistrationAlert.${name}`);
  showAlert(alert('title'), alert('message'), [
    { text: alert('cancel'), style: 'cancel' },
    { text: alert('next'), onPress: () => navigateTo(RouteName.WebPage, { url }) },
  ]);
}

interface PointPassModeProps {
  /** What it is called, in the words' own look. */
  children: ReactNode;
  tintColor?: string;
}

/** Whether points are bought by themselves when few are left. The switch shows what the service holds. */
export function PointPassMode({ children, tintColor }: PointPassModeProps) {
  const dispatch = useAppDispatch();
  const setting = useAppSelector(autoChargeSettingSelector);
  const isOn = useAppSelector(isAutoChargeOnSelector);
  const isChanging = useAppSelector(isAutoChargeChangingSelector);
  const [isHelpVisible, setHelpVisible] = useState(false);
  const hideHelp = () => setHelpVisible(false);

  const change = (enabled: boolean) => {
    if (!setting || isChanging) return;
    if (enabled && !setting.creditCardRegistration) askForCard(setting.registerCreditCardUrl);
    else dispatch(updateAutoChargeSettingRequest(enabled));
  };

  return (
    <StyledRow>
      {children}
      <StyledHelpButton accessibilityLabel={text('Help')} onPress={() => setHelpVisible(true)}>
        <StyledHelpIcon source={question} resizeMode="contain" tintColor={tintColor} />
      </StyledHelpButton>
      {/* Whoever reads "off" trusts that no card is charged. */}
      <KeptRoom isEmpty={isOn === undefined}>
        <ToggleSwitcher
          id="point_pass_mode"
          isEnabled={isOn === true}
          onToggleSwitchHandler={change}
          accessibilityLabel={text('PointPassMode')}
        />
      </KeptRoom>
      <FadeModal name={text('Help')} isVisible={isHelpVisible} onDismiss={hideHelp}>
        <StyledHelp>
          <StyledHelpImage
            accessible
            source={pointPassModeHelpSource}
            accessibilityLabel={text('HelpText')}
          />
          <StyledClose onPress={hideHelp}>{t('common.Close')}</StyledClose>
        </StyledHelp>
      </FadeModal>
    </StyledRow>
  );
}
