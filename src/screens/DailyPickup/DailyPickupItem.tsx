/*
 * Draws one card: the photo, a tint for the pull direction, and name, facts and tweet over a dark
 * gradient. A press hands the member's data to the profile screen, while a blurred card shows the
 * photo alone and can't be pressed.
 */
import { memo } from 'react';
import { View, type ImageSourcePropType } from 'react-native';

import { Image } from '@/components/Image/Image';
import { SWIPE_DIRECTION, type SwipeDirection } from '@/components/SwipeCard/direction';
import { TransitionSource } from '@/features/profileDetail/transitionSource';
import { memberLine } from '@/localization/memberLine';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { theme } from '@/theme/theme';

import { fill, shade, StyledCard, StyledCardText, StyledLine, StyledName } from './styles';

export interface DailyPickupItemProps {
  userId: number;
  name: string;
  imageUrl: ImageSourcePropType;
  age: number | null;
  city: string | null;
  tweet?: string | null;
  /** Where the top card is being pulled. */
  direction: SwipeDirection;
  /** Stands for those whom the next phase brings. */
  blur?: boolean;
}

const { black, quorelPurple } = theme.colors;
/**
 * DEFAULT has no style, so a card at rest gets no tint.
 */
const covers = {
  [SWIPE_DIRECTION.LEFT]: [fill, { backgroundColor: black.rgba(0.4) }],
  [SWIPE_DIRECTION.RIGHT]: [fill, { backgroundColor: quorelPurple.rgba(0.4) }],
  [SWIPE_DIRECTION.DEFAULT]: undefined,
};

/** One member of the day; a press opens the profile. */
export const DailyPickupItem = memo(function DailyPickupItem({
  direction,
  tweet,
  blur = false,
  ...member
}: DailyPickupItemProps) {
  const { name, age, city, imageUrl } = member;
  const facts = memberLine({ age, city });
  // `member` is what remains after `direction`, `tweet` and `blur` are taken out, so the route
  // receives the id, name, image, age and city.
  const open = () =>
    navigateTo(RouteName.DailyPickupProfileDetail, {
      ...member,
      transitionSource: TransitionSource.DailyPickup,
    });
  // While a card is pulled aside its press is disabled, so that a drag doesn't open the profile.
  // The tweet is tested with Boolean because a bare '' must not land outside a Text.
  return (
    <StyledCard
      accessibilityLabel={blur ? '' : `${name} ${facts}`}
      disabled={blur || direction !== SWIPE_DIRECTION.DEFAULT}
      onPress={open}
    >
      <Image source={imageUrl} resizeMode="cover" blurRadius={blur ? 20 : 0} style={fill} />
      {covers[direction] && <View style={covers[direction]} />}
      {!blur && (
        <StyledCardText colors={shade}>
          <StyledName numberOfLines={1}>{name}</StyledName>
          <StyledLine>{facts}</StyledLine>
          {Boolean(tweet) && <StyledLine numberOfLines={2}>{tweet}</StyledLine>}
        </StyledCardText>
      )}
    </StyledCard>
  );
});
