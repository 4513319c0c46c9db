import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent } from 'react';

import header from '@assets/icons/boost/lp/header.webp';
import middle from '@assets/icons/boost/middle.webp';
import newIcon from '@assets/icons/boost/newicon.webp';
import rocket from '@assets/icons/boost/rocket.webp';

import { balanced } from '@/components/balanced';
import { DarkIndicator } from '@/components/DarkIndicator/DarkIndicator';
import { FullWidthImage } from '@/components/FullWidthImage/FullWidthImage';
import { GoBackCloseButton } from '@/components/GoBackCloseButton/GoBackCloseButton';
import { useNews } from '@/components/useNews';
import { boostInfoRequest, checkBoostStatusRequested } from '@/features/boost/actions';
import {
  boostInfoSelector,
  boostingSelector,
  completedSelector,
  impressionBoostStatusSelector,
} from '@/features/boost/selectors';
import { isLoggedInSelector } from '@/features/login/selectors';
import { PasscodeStatus } from '@/features/numberScreen/actions';
import { passcodeStatusSelector } from '@/features/numberScreen/selectors';
import { t } from '@/localization/translate';
import type { RootState } from '@/store/rootReducer';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { webPageHeader } from '@/widgets/WebView/webPageHeader';
import { BoostKinds } from '@/widgets/Boost/BoostKinds';

import {
  StyledBold,
  StyledCaption,
  StyledFeature,
  StyledFeatureTitle,
  StyledHeader,
  StyledHeaderImage,
  StyledHeaderRocket,
  StyledKinds,
  StyledNewIcon,
  StyledNote,
  StyledNoteTitle,
  StyledPanel,
  StyledPanelRocket,
  StyledPanelText,
  StyledPanelTexts,
  StyledScroller,
  StyledScreen,
  StyledTitle,
} from './styles';

const TestId = { Wrapper: 'BoostLpWrapper', CloseLpButton: 'CloseLpButton' } as const;

const text = (name: string) => t(`boost.${name}`);

/** The page can be read by everybody, over the lock too; only the member themselves spends points. */
const canBuySelector = (state: RootState) =>
  isLoggedInSelector(state) && passcodeStatusSelector(state) !== PasscodeStatus.Locked;

/** Explains boosts, and offers them. */
export function BoostLp() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const canBuy = useAppSelector(canBuySelector);
  const hasInfo = useAppSelector((state) => boostInfoSelector(state) !== undefined);
  const isBoosted = useAppSelector((state) => impressionBoostStatusSelector(state) !== undefined);
  const isBoosting = useAppSelector(boostingSelector);
  const isCompleted = useNews(useAppSelector(completedSelector));

  useEffect(() => {
    if (!canBuy) return;
    dispatch(checkBoostStatusRequested());
    dispatch(boostInfoRequest());
  }, [canBuy, dispatch]);
  const leave = useEffectEvent(() => navigation.isFocused() && navigation.goBack());
  useEffect(() => {
    if (isCompleted) leave();
  }, [isCompleted]);

  return (
    <StyledScreen>
      <StyledScroller testID={TestId.Wrapper}>
        <StyledHeader>
          <StyledHeaderImage source={header} />
          <StyledHeaderRocket source={rocket} resizeMode="contain" />
          <StyledTitle {...balanced}>{text('Text1')}</StyledTitle>
        </StyledHeader>
        {canBuy && hasInfo && !isBoosted && (
          <StyledKinds>
            <BoostKinds />
          </StyledKinds>
        )}
        <StyledFeature>
          <StyledFeatureTitle>{text('NewFeature')}</StyledFeatureTitle>
          <StyledFeatureTitle>{text('FullPowerMode')}</StyledFeatureTitle>
          <StyledPanelText>{text('Text2')}</StyledPanelText>
          <StyledPanelText>{text('Text3')}</StyledPanelText>
          <StyledNewIcon source={newIcon} />
        </StyledFeature>
        <FullWidthImage source={middle} />
        <StyledPanel>
          <StyledPanelRocket source={rocket} resizeMode="contain" />
          <StyledPanelTexts>
            <StyledPanelText>{text('Text5')}</StyledPanelText>
            <StyledPanelText>
              <StyledBold>{text('Text6Bold')}</StyledBold>
              {text('Text6')}
            </StyledPanelText>
          </StyledPanelTexts>
        </StyledPanel>
        <StyledNote>
          <StyledNoteTitle>{text('NoteTitle')}</StyledNoteTitle>
          {[1, 2, 3, 4, 5, 6, 7].map((number) => (
            <StyledCaption key={number}>{text(`Caption${number}`)}</StyledCaption>
          ))}
        </StyledNote>
      </StyledScroller>
      <DarkIndicator loading={isBoosting} />
    </StyledScreen>
  );
}

export const BoostLpOptions = (): NativeStackNavigationOptions => ({
  ...webPageHeader(undefined, 'quorel'),
  headerLeft: () => <GoBackCloseButton testID={TestId.CloseLpButton} />,
});
