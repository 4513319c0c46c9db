import { StyleSheet, View } from 'react-native';

import byList from '@assets/icons/profilemovies/by_list.webp';
import byListGold from '@assets/icons/profilemovies/by_list_gold.webp';
import byListPremium from '@assets/icons/profilemovies/by_list_premium.webp';
import byListVip from '@assets/icons/profilemovies/by_list_vip.webp';
import byMovie from '@assets/icons/profilemovies/by_movie.webp';
import byMovieGold from '@assets/icons/profilemovies/by_movie_gold.webp';
import byMoviePremium from '@assets/icons/profilemovies/by_movie_premium.webp';
import byMovieVip from '@assets/icons/profilemovies/by_movie_vip.webp';

import { Image } from '@/components/Image/Image';
import { Text } from '@/components/Text/Text';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { t } from '@/localization/translate';
import { useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';
import { premiumMemberSelector } from '@/widgets/StackHeader/premiumLook';

const icons = {
  movie: { plain: byMovie, gold: byMovieGold, vip: byMovieVip, premium: byMoviePremium },
  list: { plain: byList, gold: byListGold, vip: byListVip, premium: byListPremium },
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 27 * unit,
    paddingHorizontal: 7 * unit,
    gap: 5 * unit,
  },
  icon: { width: 15 * unit, height: 15 * unit },
  text: {
    flexShrink: 1,
    fontSize: theme.fontSizes.medium.pixels,
    fontWeight: theme.fontWeights.bold.numerical,
  },
  onPremiumGround: { color: theme.colors.white.hex },
});

/** Names the strip of movies, or the list below it, in the colours of the member's plan. */
export function StripTitle({ of }: { of: keyof typeof icons }) {
  const me = useAppSelector(myProfileSelector);
  const isOnPremiumGround = useAppSelector(premiumMemberSelector);
  const rank = me?.isVip ? 'vip' : me?.goldChargingMember ? 'gold' : 'plain';
  return (
    <View style={styles.row}>
      <Image source={icons[of][isOnPremiumGround ? 'premium' : rank]} style={styles.icon} />
      <Text accessibilityRole="header" style={[styles.text, isOnPremiumGround && styles.onPremiumGround]}>
        {t(of === 'movie' ? 'searchResult.SearchByMovie' : 'searchResult.SearchByList')}
      </Text>
    </View>
  );
}
