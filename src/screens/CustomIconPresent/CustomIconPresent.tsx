/*
 * Shows the icon offer and decides what follows either answer. For a woman both answers open the
 * notification prompt, and only the prompt's buttons lead on; accepting also requests the new icon
 * shortly afterwards. For everyone else both answers lead on directly, with neither prompt nor
 * icon request. All these paths end in goOn, which removes the screens and then hands over to
 * leadOn.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import icon from '@assets/app/icon.png';
import letterIcon from '@assets/app/letter_icon.png';
import arrow from '@assets/icons/custom_icon/green_arrow.webp';
import checkMark from '@assets/icons/custom_icon/red_checkbox.webp';

import { Gender } from '@/api/gender';
import { FrontView } from '@/components/FrontView/FrontView';
import { NextButton } from '@/components/NextButton/NextButton';
import { RoundButton } from '@/components/RoundButton/RoundButton';
import { ToggleSwitcher } from '@/components/ToggleSwitcher/ToggleSwitcher';
import { changeIconRequested, IconsNames } from '@/features/editIcon/actions';
import { myProfileGenderSelector } from '@/features/mainUserProfile/selectors';
import { leadOn } from '@/features/profileRegistration/leadOn';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import PromoteNotificationModal from '@/widgets/PromoteNotificationModal/PromoteNotificationModal';

import {
  StyledBanner,
  StyledBannerIcon,
  StyledBannerText,
  StyledBannerTexts,
  StyledBannerTitle,
  StyledButtons,
  StyledCard,
  StyledChange,
  StyledChangeArrow,
  StyledChangeIcon,
  StyledDescription,
  StyledHeading,
  StyledHeadingText,
  StyledHighlight,
  StyledKeepText,
  StyledMerit,
  StyledMeritMark,
  StyledMerits,
  StyledMeritsTitle,
  StyledMeritText,
  StyledPicture,
  StyledPresent,
  StyledScene,
  StyledScroller,
  StyledStart,
  StyledTop,
} from './styles';

/**
 * Shortens the keys of this screen: 'ChangeIcon' becomes
 * 'profileRegistration.customIconPresent.ChangeIcon'. The keys are put together at run time, so a
 * search for a full key won't find its use here.
 */
const text = (key: string) => t(`profileRegistration.customIconPresent.${key}`);

/** The prompt has to stand before the phone asks about the icon. */
const iconDelayMs = 100;

/** Offers new members on iPhones an icon that tells nobody what the client is, and notifications. */
export function CustomIconPresent() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  // Any value other than Gender.Woman, a missing one included, takes the path without the prompt.
  const isWoman = useAppSelector(myProfileGenderSelector) === Gender.Woman;
  // Only ever set to true: the prompt goes away together with the screen when goOn pops it.
  const [isPromptVisible, setPromptVisible] = useState(false);

  // Shared by the two answers and the two prompt buttons, so the focus check covers repeated taps
  // on any of them. The first call pops two screens and takes the focus away; a second call then
  // returns before it can pop or lead on again.
  const goOn = () => {
    // A second tap while the screen leaves would take away the one below, too.
    if (!navigation.isFocused()) return;
    // The registration still lies beneath.
    navigation.dispatch(StackActions.pop(2));
    // Comes after the pop, so that whatever it opens isn't among the two screens taken away.
    leadOn();
  };
  // The prompt is made visible first and the icon requested 100 ms later. The timer isn't tied to
  // the screen, so the request still goes out if the prompt is answered sooner and the screen has
  // gone.
  const changeIcon = () => {
    if (!isWoman) return goOn();
    setPromptVisible(true);
    setTimeout(() => dispatch(changeIconRequested(IconsNames.MailIcon1)), iconDelayMs);
  };
  // Differs from changeIcon only in leaving out the icon request; a woman who keeps her icon is
  // still asked about notifications.
  const keepIcon = () => (isWoman ? setPromptVisible(true) : goOn());

  return (
    <StyledScene>
      <StyledScroller>
        <StyledTop>
          <StyledCard>
            <StyledHighlight>{text('PresentCustomIcon.CustomIcon')}</StyledHighlight>
            <StyledPresent>{text('PresentCustomIcon.Present')}</StyledPresent>
            <StyledPicture source={letterIcon} />
            <StyledDescription>{text('Description')}</StyledDescription>
            <StyledChange>
              <StyledChangeIcon source={icon} />
              <StyledChangeArrow source={arrow} />
              <StyledChangeIcon source={letterIcon} />
            </StyledChange>
            <StyledBanner>
              <StyledBannerIcon source={letterIcon} />
              <StyledBannerTexts>
                <StyledBannerTitle>{text('Notification.quorel')}</StyledBannerTitle>
                <StyledBannerText>{text('Notification.Message')}</StyledBannerText>
              </StyledBannerTexts>
            </StyledBanner>
          </StyledCard>
        </StyledTop>
        <StyledHeading>
          <StyledHeadingText>{text('TurnNotificationsOn.TurnNotificationsOn')}</StyledHeadingText>
          {/* The switch is part of the picture. */}
          <FrontView isInFront={false} pointerEvents="none">
            <ToggleSwitcher id="notifications" isEnabled onToggleSwitchHandler={() => undefined} />
          </FrontView>
        </StyledHeading>
        <StyledStart>{text('TurnNotificationsOn.Start')}</StyledStart>
        <StyledMerits>
          <StyledMeritsTitle>{text('Merit.Title')}</StyledMeritsTitle>
          {['First', 'Second', 'Third'].map((merit) => (
            <StyledMerit key={merit}>
              <StyledMeritMark source={checkMark} />
              <StyledMeritText>{text(`Merit.${merit}`)}</StyledMeritText>
            </StyledMerit>
          ))}
        </StyledMerits>
        <StyledButtons>
          <NextButton onPress={changeIcon}>{text('ChangeIcon')}</NextButton>
          <RoundButton onPress={keepIcon}>
            <StyledKeepText>{text('NotChangeIcon')}</StyledKeepText>
          </RoundButton>
        </StyledButtons>
      </StyledScroller>
      <PromoteNotificationModal visible={isPromptVisible} onPressLaterButton={goOn} onPressOkButton={goOn} />
    </StyledScene>
  );
}
