import { Suspense, useEffect, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Gender } from '@/api/gender';
import { afterPaint } from '@/components/afterPaint';
import {
  StyledFemaleStartButtonText,
  StyledMaleStartButtonText,
  StyledStartButton,
} from '@/components/StartButton/StartButton';
import { lazyPart } from '@/components/lazyPart';
import { UnderWay } from '@/components/PlatformHosts/UnderWay';
import { KarteView } from '@/features/karte/views';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { preload } from '@/routes/knownRoutes';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { WebPageDictionary } from '@/routes/webPages';
import { useKarteTracking } from '@/widgets/hooks/useKarteTracking';

import { Section } from './Section';
import { Stage } from './Stage';
import {
  StyledBottomBlock,
  StyledCountryButton,
  StyledLink,
  StyledLinks,
  StyledLoginButton,
  StyledLoginButtonText,
  StyledStartButtons,
  StyledWrapper,
} from './styles';
import { TestId } from './testId';
import { useCountryChoice } from './useCountryChoice';
import { useStart } from './useStart';

/** Most visitors never open it. */
const CountryPicker = lazyPart(async () => (await import('./CountryPicker')).CountryPicker);

const openPage = (name: 'Rule' | 'PrivacyPolicy') => () =>
  navigateTo(RouteName.WebPage, { webPage: WebPageDictionary[name] });

/** What a visitor sees first: the service's promises, the country, and the ways in. */
export function Welcome() {
  const { bottom } = useSafeAreaInsets();
  const [blockHeight, setBlockHeight] = useState(0);
  const [country, setCountry] = useCountryChoice();
  const [isPickerOpen, setPickerOpen] = useState<boolean>();
  const [hasStartedRegistration, setStartedRegistration] = useState(false);
  const start = useStart(country, () => setStartedRegistration(true));
  useKarteTracking(KarteView.appStart);
  useEffect(() => afterPaint(() => preload([RouteName.Login, RouteName.Registration])), []);

  const withCountry = (goOn: () => void) => () => {
    if (country) goOn();
    else showAlert(t('internationalization.Select'), t('internationalization.AlertBody'));
  };
  const pressCountry = () => {
    if (hasStartedRegistration) showAlert('', t('internationalization.ChangeProhibited'));
    else setPickerOpen(true);
  };

  return (
    <StyledWrapper testID={TestId.Wrapper}>
      <Stage covered={blockHeight} />

      <StyledBottomBlock
        $inset={bottom}
        pointerEvents="box-none"
        onLayout={({ nativeEvent }) => setBlockHeight(nativeEvent.layout.height)}
      >
        <StyledCountryButton
          testID={TestId.SelectCountryButton}
          text={t('internationalization.Select') + (country ? ` - ${country.name}` : '')}
          onPress={pressCountry}
        />
        <Section title={t('welcome.RegistrationSection')} />
        <StyledStartButtons>
          <StyledStartButton onPress={withCountry(() => start(Gender.Man))}>
            <StyledMaleStartButtonText>{t('welcome.Male')}</StyledMaleStartButtonText>
          </StyledStartButton>
          <StyledStartButton onPress={withCountry(() => start(Gender.Woman))}>
            <StyledFemaleStartButtonText>{t('welcome.Female')}</StyledFemaleStartButtonText>
          </StyledStartButton>
        </StyledStartButtons>
        <Section title={t('welcome.LoginSection')} />
        <StyledLoginButton onPress={withCountry(() => navigateTo(RouteName.Login))}>
          <StyledLoginButtonText>{t('welcome.Login')}</StyledLoginButtonText>
        </StyledLoginButton>
        <StyledLinks>
          <StyledLink testID={TestId.RuleLink} onPress={openPage('Rule')}>
            {t('welcome.TermsOfUse')}
          </StyledLink>
          <StyledLink testID={TestId.PrivacyPolicyLink} onPress={openPage('PrivacyPolicy')}>
            {t('welcome.PrivacyPolicy')}
          </StyledLink>
        </StyledLinks>
      </StyledBottomBlock>

      {isPickerOpen !== undefined && (
        <Suspense fallback={<UnderWay />}>
          <CountryPicker isOpen={isPickerOpen} onChoose={setCountry} onClose={() => setPickerOpen(false)} />
        </Suspense>
      )}
    </StyledWrapper>
  );
}
