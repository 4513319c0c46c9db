import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import background from '@assets/backgrounds/welcome/background.webp';

import { BottomPopUpModule } from '@/components/BottomPopUpModule/BottomPopUpModule';
import { Image } from '@/components/Image/Image';
import { SelectableListDataType } from '@/components/SelectableList/options';
import { SelectableList } from '@/components/SelectableList/SelectableList';
import { TextButton } from '@/components/TextButton/TextButton';
import { countryData, type CountryRecord } from '@/features/welcome/countries';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { theme } from '@/theme/theme';

import {
  StyledBottomBlock,
  StyledDivider,
  StyledDividerLine,
  StyledDividerText,
  StyledLoginButton,
  StyledLoginButtonText,
  StyledWrapper,
} from './styles';
import { TestId } from './testId';
import { useCountryChoice } from './useCountryChoice';

/** What a visitor sees first: the service's promise, the country, and the ways in. */
export function Welcome() {
  const { bottom } = useSafeAreaInsets();
  const [country, setCountry] = useCountryChoice();
  const [isPickerOpen, setPickerOpen] = useState(false);

  const withCountry = (goOn: () => void) => () => {
    if (country) goOn();
    else showAlert(t('internationalization.Select'), t('internationalization.AlertBody'));
  };

  return (
    <StyledWrapper testID={TestId.Wrapper}>
      <Image source={background} style={StyleSheet.absoluteFill} />
      <StyledBottomBlock $inset={bottom}>
        <TextButton
          testID={TestId.SelectCountryButton}
          textColor={theme.colors.white.hex}
          text={t('internationalization.Select') + (country ? ` - ${country.name}` : '')}
          onPress={() => setPickerOpen(!isPickerOpen)}
        />
        <StyledDivider>
          <StyledDividerLine $short />
          <StyledDividerText>{t('welcome.LoginSection')}</StyledDividerText>
          <StyledDividerLine />
        </StyledDivider>
        <StyledLoginButton onPress={withCountry(() => navigateTo(RouteName.Login))}>
          <StyledLoginButtonText>{t('welcome.Login')}</StyledLoginButtonText>
        </StyledLoginButton>
      </StyledBottomBlock>
      <BottomPopUpModule
        isModalVisible={isPickerOpen}
        menuTitle={t('internationalization.Select')}
        marginTopPercentage={100}
        isCancelButtonVisible
        onCancelModalHandler={() => setPickerOpen(false)}
      >
        <SelectableList<CountryRecord>
          testID={TestId.CountrySelectableList}
          selectableListDataType={SelectableListDataType.SelectCountry}
          isSingleOption
          data={countryData()}
          onValueChange={setCountry}
          onDoneModalHandler={() => setPickerOpen(false)}
        />
      </BottomPopUpModule>
    </StyledWrapper>
  );
}
