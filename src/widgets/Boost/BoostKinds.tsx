/*
 * Turns the prices in the store into rows, one for each kind in `boostKinds` that has a price, in
 * the order of that list. The kind's `type` ties this together: it finds the price in `info`, keys
 * the row and goes into the request. A press requests nothing by itself; it hands `askToBoost` a
 * callback, and the boost is requested only when that is called.
 */
import fire from '@assets/icons/boost/button_list_fire.webp';

import { fittedFontSize } from '@/components/fittedFontSize';
import { boostRequested } from '@/features/boost/actions';
import { boostInfoSelector } from '@/features/boost/selectors';
import { SuperBoostType } from '@/features/boost/superBoostType';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme } from '@/theme/theme';

import { askToBoost, boostKinds } from './kinds';
import {
  badgeRoom,
  StyledBadge,
  StyledBadgeText,
  StyledDuration,
  StyledDurationText,
  StyledFlame,
  StyledFlames,
  StyledKind,
  StyledKindName,
  StyledKindText,
  StyledPrice,
  StyledPriceColumn,
  StyledPriceText,
} from './styles';

/** The kinds of boost with their prices; a press on one asks once more, and starts it. */
export function BoostKinds() {
  const dispatch = useAppDispatch();
  const info = useAppSelector(boostInfoSelector);
  // Kept in one place because the badge draws the same words that `fittedFontSize` is given.
  const recommended = t('boost.MostRecommend');
  return boostKinds.map((kind) => {
    const { type, nameKey, flames, isRecommended = false } = kind;
    // Before the prices have come `info` is undefined, so no row is drawn.
    const price = info?.[type];
    // One without a price isn't on sale.
    if (!price) return null;
    // With a hyper price of 180, for example, the row has four flames, a duration, a filled 180pt
    // button and the badge; a normal boost has one flame and neither duration nor badge.
    return (
      <StyledKind key={type}>
        <StyledKindText>
          <StyledFlames>
            {Array.from({ length: flames }, (_, index) => (
              <StyledFlame key={index} source={fire} resizeMode="contain" />
            ))}
          </StyledFlames>
          <StyledKindName>{t(nameKey)}</StyledKindName>
          {type !== SuperBoostType.NormalBoost && (
            <StyledDuration>
              <StyledDurationText>
                {t('boost.FullPowerModeMinutes', { minutes: price.time_limit_minutes })}
              </StyledDurationText>
            </StyledDuration>
          )}
        </StyledKindText>
        <StyledPriceColumn>
          <StyledPrice
            $isFilled={isRecommended}
            accessibilityLabel={`${t(nameKey)}, ${price.need_point}pt`}
            onPress={() => askToBoost(kind, price, () => dispatch(boostRequested(type)))}
          >
            <StyledPriceText $isFilled={isRecommended}>{price.need_point}pt</StyledPriceText>
          </StyledPrice>
          {isRecommended && (
            <StyledBadge>
              <StyledBadgeText
                numberOfLines={1}
                style={{ fontSize: fittedFontSize(recommended, badgeRoom, theme.fontSizes.smallest.pixels) }}
              >
                {recommended}
              </StyledBadgeText>
            </StyledBadge>
          )}
        </StyledPriceColumn>
      </StyledKind>
    );
  });
}
