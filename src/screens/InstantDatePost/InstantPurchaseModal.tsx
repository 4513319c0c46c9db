import { StyleSheet, View } from 'react-native';

import clock from '@assets/icons/meet-up-post/instant-date-clock-gradient.webp';

import { balanced } from '@/components/balanced';
import { CardModal } from '@/components/CardModal/CardModal';
import { FullWidthImage } from '@/components/FullWidthImage/FullWidthImage';
import { Image } from '@/components/Image/Image';
import { RoundButton } from '@/components/RoundButton/RoundButton';
import { Text } from '@/components/Text/Text';
import { TextButton } from '@/components/TextButton/TextButton';
import { instantDateTitleSource } from '@/localization/localizedImages';
import { t } from '@/localization/translate';
import { settings } from '@/platform/settings/settings';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { WebPageDictionary } from '@/routes/webPages';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

const styles = StyleSheet.create({
  content: { alignItems: 'stretch', gap: 5 * unit, padding: 8 * unit },
  clock: { alignSelf: 'center', width: 20 * unit, height: 20 * unit },
  subtitle: {
    fontSize: fontSizes.medium.pixels,
    fontWeight: fontWeights.bold.numerical,
    textAlign: 'center',
  },
  ticket: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 4 * unit,
    minHeight: 27 * unit,
    paddingLeft: 8 * unit,
    paddingRight: 5 * unit,
    borderRadius: 8 * unit,
    backgroundColor: colors.quorelPurple.hex,
  },
  label: { flexShrink: 1, color: colors.white.hex, fontWeight: fontWeights.bold.numerical },
  price: {
    paddingHorizontal: 5 * unit,
    paddingVertical: 2 * unit,
    borderWidth: 1,
    borderStyle: 'dotted',
    borderRadius: 4 * unit,
    borderColor: colors.white.hex,
  },
});

/** The tickets as the member site sells them; what they cost there stands here, too. */
const InstantDatePurchasePlan = {
  InstantDate1Day: { productId: 'instant-date.payingmember6', label: 'Ticket1Day', price: '¥5,000' },
  InstantDate3Days: { productId: 'instant-date.payingmember1', label: 'Ticket3Days', price: '¥9,800' },
  InstantDate1Month: { productId: 'instant-date.payingmember3', label: 'Ticket1Month', price: '¥77,777' },
} as const;

/** The page adds the member's login by itself. */
const purchasePage = (productId: string) =>
  `${settings.QUOREL_MEMBER_URL}/ad/purchases/confirm?product_id=${productId}&type=paying_member`;

interface InstantPurchaseModalProps {
  isVisible: boolean;
  onClose: () => void;
}

/** Tickets for a man who has had one before. He buys them on the member site, and comes back to his offer. */
export function InstantPurchaseModal({ isVisible, onClose }: InstantPurchaseModalProps) {
  const text = (key: string) => t(`instantDate.purchaseModal.${key}`);
  const buy = (productId: string) => () => {
    navigateTo(RouteName.WebPage, { url: purchasePage(productId) });
    onClose();
  };
  const explain = () => {
    navigateTo(RouteName.WebPage, { webPage: WebPageDictionary.InstantDatePlan });
    onClose();
  };
  return (
    <CardModal
      name={t('instantDate.MeetByInstantDate')}
      isVisible={isVisible}
      onDismiss={onClose}
      onPressBeside={null}
      onPressCloseButton={onClose}
    >
      <FullWidthImage source={instantDateTitleSource} />
      <View style={styles.content}>
        <Image source={clock} style={styles.clock} />
        <Text {...balanced} style={styles.subtitle}>
          {text('SubTitleText')}
        </Text>
        {Object.values(InstantDatePurchasePlan).map(({ productId, label, price }) => (
          <RoundButton
            key={productId}
            accessibilityLabel={`${text(label)}, ${price}`}
            onPress={buy(productId)}
            style={styles.ticket}
          >
            <Text style={styles.label}>{text(label)}</Text>
            <View style={styles.price}>
              <Text style={styles.label}>{price}</Text>
            </View>
          </RoundButton>
        ))}
        <TextButton text={text('Detail')} onPress={explain} />
      </View>
    </CardModal>
  );
}
