import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import background from '@assets/backgrounds/welcome/background.webp';

import { Gender } from '@/api/gender';
import { CarouselPagination } from '@/components/CarouselPagination/CarouselPagination';
import { Image } from '@/components/Image/Image';
import { TextButton } from '@/components/TextButton/TextButton';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { marketing } from '@/platform/marketing/marketing';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { WebPageDictionary } from '@/routes/webPages';
import { theme } from '@/theme/theme';

import { MaxSlideLength, useActiveSlide, WelcomeSlide } from './activeSlide';
import { BackgroundVideo } from './BackgroundVideo/BackgroundVideo';
import { CountryPicker } from './CountryPicker';
import { Section } from './Section';
import { Shade } from './Shade';
import { StyledFemaleStartButtonText, StyledMaleStartButtonText, StyledStartButton } from './StartButton';
import {
  StyledBottomBlock,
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
import { WelcomeCarousel } from './WelcomeCarousel';

const white = theme.colors.white.hex;
const openPage = (name: 'Rule' | 'PrivacyPolicy') => () =>
  navigateTo(RouteName.WebPage, { webPage: WebPageDictionary[name] });

/** What a visitor sees first: the service's promises, the country, and the ways in. */
export function Welcome() {
  const { bottom } = useSafeAreaInsets();
  // The screen stays beneath registration and login, where its motion would only cost power.
  const isInFront = useIsFocused();
  const [activeSlide, setActiveSlide] = useActiveSlide(isInFront);
  const [blockHeight, setBlockHeight] = useState(0);
  const [country, setCountry] = useCountryChoice();
  const [isPickerOpen, setPickerOpen] = useState(false);
  const [hasStartedRegistration, setStartedRegistration] = useState(false);
  const start = useStart(country, () => setStartedRegistration(true));
  useEffect(() => marketing.view('app_start'), []);

  const withCountry = (goOn: () => void) => () => {
    if (country) goOn();
    else showAlert(t('internationalization.Select'), t('internationalization.AlertBody'));
  };
  const pressCountry = () => {
    if (hasStartedRegistration) showAlert('', t('internationalization.ChangeProhibited'));
    else setPickerOpen(!isPickerOpen);
  };

  return (
    <StyledWrapper testID={TestId.Wrapper}>
      <Image source={background} style={StyleSheet.absoluteFill} />
      <BackgroundVideo paused={!isInFront} />
      <Shade isDeep={activeSlide !== WelcomeSlide.First} />
      <WelcomeCarousel activeSlide={activeSlide} onSlide={setActiveSlide} covered={blockHeight} />

      <StyledBottomBlock
        $inset={bottom}
        pointerEvents="box-none"
        onLayout={({ nativeEvent }) => setBlockHeight(nativeEvent.layout.height)}
      >
        <CarouselPagination
          dotsLength={MaxSlideLength}
          activeDotIndex={activeSlide}
          inactiveDotColor={white}
          inactiveDotOpacity={1}
        />
        <TextButton
          testID={TestId.SelectCountryButton}
          textColor={white}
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

      <CountryPicker isOpen={isPickerOpen} onChoose={setCountry} onClose={() => setPickerOpen(false)} />
    </StyledWrapper>
  );
}
