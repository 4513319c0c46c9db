/*
 * Defines the slides of the welcome carousel and exports them as an ordered list of components
 * that take no props. They are put together from a few shared pieces: a title in two parts, a
 * ringed disc with an icon, and a badge, which is such a disc with a caption. The pieces receive
 * endings of translation keys instead of finished texts.
 */
import type { ComponentType, ReactNode } from 'react';
import type { ImageSourcePropType } from 'react-native';

import approach from '@assets/icons/welcome/approach.webp';
import border from '@assets/icons/welcome/border.webp';
import callCenter from '@assets/icons/welcome/call-center.webp';
import checkmark from '@assets/icons/welcome/checkmark.webp';
import padLock from '@assets/icons/welcome/pad-lock.webp';
import police from '@assets/icons/welcome/police.webp';
import youCanMeet from '@assets/icons/welcome/you-can-meet.webp';
import logo from '@assets/icons/quorel-logo/quorel-logo-with-text.webp';

import { CircleIcon } from '@/components/CircleIcon/CircleIcon';
import { t } from '@/localization/translate';

import {
  discSize,
  discStyle,
  StyledBadgeCaption,
  StyledBadgeRow,
  StyledCheck,
  StyledDisc,
  StyledExample,
  StyledExamples,
  StyledExampleText,
  StyledLogo,
  StyledRing,
  StyledSlideText,
  StyledSlideTitle,
  StyledSlideTitleEnd,
} from './slideStyles';

/**
 * Both props are key endings: second.Meets is looked up as welcome.carousel.second.Meets. The
 * ordinary space between the parts remains a place where the line may break, while spaces inside
 * the second part become non-breaking.
 */
const Title = ({ start, end }: { start: string; end: string }) => (
  <StyledSlideTitle>
    {t(`welcome.carousel.${start}`)}
    {/* Where both don't fit on one line, the second part stays whole. */}
    <StyledSlideTitleEnd> {t(`welcome.carousel.${end}`).replaceAll(' ', '\u00a0')}</StyledSlideTitleEnd>
  </StyledSlideTitle>
);

interface DiscProps {
  icon: ImageSourcePropType;
  /** Shares of the window's width and of the disc. */
  share: number;
  iconRatio: number;
  children?: ReactNode;
}

/**
 * The ring comes after the icon and is therefore painted over it. Children go into the circle
 * itself, which is how Badge places its caption.
 */
const Disc = ({ icon, share, iconRatio, children }: DiscProps) => (
  <StyledDisc>
    <CircleIcon icon={icon} size={discSize(share)} iconRatio={iconRatio} style={discStyle}>
      {children}
    </CircleIcon>
    <StyledRing source={border} />
  </StyledDisc>
);

/**
 * Two badges stand side by side on the second slide. At 0.35 each they take 0.7 of the window's
 * width, so a larger share soon leaves no room for the gaps.
 */
const Badge = ({ icon, caption }: { icon: ImageSourcePropType; caption: string }) => (
  <Disc icon={icon} share={0.35} iconRatio={0.3}>
    <StyledBadgeCaption>{t(`welcome.carousel.second.${caption}`)}</StyledBadgeCaption>
  </Disc>
);

/**
 * The name of the service appears here as a picture, so the label is what a screen reader can say.
 */
const First = () => (
  <>
    <StyledLogo source={logo} accessibilityLabel="Quorel" />
    <StyledSlideText>{t('welcome.carousel.first.UseQuorelAndGetExtraMeets')}</StyledSlideText>
  </>
);

const Second = () => (
  <>
    <Title start="second.SafeAndSecure" end="second.Meets" />
    <Badge icon={callCenter} caption="24HourMonitoring" />
    <StyledBadgeRow>
      <Badge icon={police} caption="ReportedToThePolice" />
      <Badge icon={padLock} caption="HighestLevelOfSecurity" />
    </StyledBadgeRow>
  </>
);

/**
 * A disc that stands alone can be wider than a badge, 0.45 against 0.35, and its icon can fill 0.7
 * of it, since no caption needs the space.
 */
const Third = () => (
  <>
    <Title start="third.Soon" end="third.YouCanMeet" />
    <Disc icon={youCanMeet} share={0.45} iconRatio={0.7} />
    <StyledSlideText>{t('welcome.carousel.third.YouCanMeetSoonDescription')}</StyledSlideText>
  </>
);

const Fourth = () => (
  <>
    <Title start="fourth.Easily" end="fourth.YouCanMeet" />
    <Disc icon={approach} share={0.45} iconRatio={0.7} />
    <StyledSlideText>{t('welcome.carousel.fourth.YouCanMeetEasilyDescription')}</StyledSlideText>
  </>
);

/**
 * The number of rows follows the translation: a text added to that section appears here without a
 * change to the code. The cast is needed because t is typed for single texts. The names within the
 * section serve as React keys, and Object.entries keeps them in the order written, unless they
 * look like whole numbers, which come first.
 */
const Fifth = () => {
  // The key names a whole section: one row for each of its texts.
  const examples = t('welcome.carousel.fifth.YouCanMeetIdealExample') as unknown as Record<string, string>;
  return (
    <>
      <Title start="fifth.Ideal" end="fifth.YouCanMeet" />
      <StyledSlideText>{t('welcome.carousel.fifth.YouCanMeetIdealDescription')}</StyledSlideText>
      <StyledExamples>
        {Object.entries(examples).map(([name, text]) => (
          <StyledExample key={name}>
            <StyledCheck source={checkmark} />
            <StyledExampleText>{text}</StyledExampleText>
          </StyledExample>
        ))}
      </StyledExamples>
    </>
  );
};

/** In the order in which they are shown. */
export const slides: readonly ComponentType[] = [First, Second, Third, Fourth, Fifth];
