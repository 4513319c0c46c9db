import { useRef, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import coinIcon from '@assets/icons/live/coin.webp';

import { BottomSheet, type BottomSheetProps } from '@/components/BottomSheet/BottomSheet';
import { SheetScrollView } from '@/components/BottomSheet/SheetScrollView';
import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { t } from '@/localization/translate';
import { useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: 6 * unit,
    paddingTop: 3 * unit,
    paddingHorizontal: 5 * unit,
    paddingBottom: 12 * unit,
  },
  /** Far enough from the row above for each price to belong to the picture below it. */
  priced: { rowGap: 12 * unit },
  cell: { width: `${100 / 3}%`, alignItems: 'center' },
  picture: { width: '80%', aspectRatio: 1 },
  price: { flexDirection: 'row', alignItems: 'center', marginBottom: 2 * unit },
  coin: { width: 8 * unit, height: 8 * unit, marginRight: 2 * unit },
  coins: {
    color: colors.blackPrimary.hex,
    fontSize: fontSizes.small.pixels,
    fontWeight: fontWeights.bold.numerical,
  },
  footer: {
    minHeight: 30 * unit,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 4 * unit,
    paddingHorizontal: 8 * unit,
    borderTopWidth: 1,
    borderTopColor: colors.dividerColor.hex,
  },
  caption: { marginRight: 3 * unit, color: colors.secondaryText.hex },
  balance: { flex: 1 },
});

/** What the member has to spend. */
function Balance({ children }: { children?: ReactNode }) {
  const coins = useAppSelector((state) => myProfileSelector(state)?.coin);
  return (
    <View style={styles.footer}>
      <Image source={coinIcon} resizeMode="contain" style={styles.coin} />
      <Text style={styles.caption}>{t('liveList.RemainCoin')}</Text>
      <Text style={[styles.coins, styles.balance]}>{coins}</Text>
      {children}
    </View>
  );
}

interface GiftSheetProps extends Pick<BottomSheetProps, 'isVisible' | 'name' | 'onDismiss' | 'onHidden'> {
  gifts: readonly { id: number; name: string; image: string; coin: number }[];
  /** For one who wishes for a gift: no prices, and no balance. */
  isWish?: boolean;
  onChoose: (id: number) => void;
  /** Stands below the gifts, such as while they are on their way. */
  below?: ReactNode;
  /** Stands beside the balance. */
  children?: ReactNode;
}

/** Built anew at each opening, which is for one gift: the second tap of a double one may come before the sheet closes. */
function Gifts({ gifts, isWish, onChoose }: Pick<GiftSheetProps, 'gifts' | 'isWish' | 'onChoose'>) {
  const isChosen = useRef(false);
  const choose = (id: number) => {
    if (isChosen.current) return;
    isChosen.current = true;
    onChoose(id);
  };
  return (
    <View style={[styles.grid, !isWish && styles.priced]}>
      {gifts.map(({ id, name, image, coin }) => (
        <Pressable
          key={id}
          accessibilityLabel={isWish ? name : `${name}, ${coin}`}
          onPress={() => choose(id)}
          style={styles.cell}
        >
          {/* Above the picture: whatever comes into sight at the sheet's end shows what it costs first. */}
          {!isWish && (
            <View style={styles.price}>
              <Image source={coinIcon} resizeMode="contain" style={styles.coin} />
              <Text style={styles.coins}>{coin}</Text>
            </View>
          )}
          <Image source={{ uri: image }} resizeMode="contain" style={styles.picture} />
        </Pressable>
      ))}
    </View>
  );
}

/** The gifts with their prices, and what the member has to spend. The service says whether it is enough. */
export function GiftSheet({ gifts, isWish = false, onChoose, below, children, ...sheet }: GiftSheetProps) {
  const { height } = useWindowDimensions();
  return (
    <BottomSheet {...sheet} height={height / 2} hasGrip>
      <SheetScrollView>
        <Gifts gifts={gifts} isWish={isWish} onChoose={onChoose} />
        {below}
      </SheetScrollView>
      {!isWish && <Balance>{children}</Balance>}
    </BottomSheet>
  );
}
