import { StyleSheet, View } from 'react-native';

import { CardHead } from '@/components/CardHead/CardHead';
import { FadeModal } from '@/components/FadeModal/FadeModal';
import { NextButton } from '@/components/NextButton/NextButton';
import { coinWarningAnswered } from '@/features/calls/actions';
import { isWarningOfCoinsSelector } from '@/features/calls/selectors';
import { t } from '@/localization/translate';
import { BillingWebPageDictionary, openBilling } from '@/routes/billingPages';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';

const text = (key: string) => t(`calls.pointAlert.${key}`);

const styles = StyleSheet.create({
  card: {
    width: '80%',
    maxWidth: 170 * unit,
    overflow: 'hidden',
    borderRadius: 8 * unit,
    backgroundColor: theme.colors.white.hex,
  },
  buttons: { gap: 5 * unit, padding: 8 * unit },
});

/** Over a call whose next minute can't be paid. No alert of the system's: phones close none, and it must go with the call. */
export function CoinWarning() {
  const dispatch = useAppDispatch();
  const goOn = () => void dispatch(coinWarningAnswered());
  const buy = () => {
    goOn();
    openBilling(BillingWebPageDictionary.PurchaseCoin);
  };
  return (
    <FadeModal place="stack" name={text('Title')} isVisible={useAppSelector(isWarningOfCoinsSelector)}>
      <View style={styles.card}>
        <CardHead title={text('Title')} detail={text('Message')} />
        <View style={styles.buttons}>
          <NextButton onPress={buy}>{text('PurchasePoints')}</NextButton>
          <NextButton outlined onPress={goOn}>
            {text('Cancel')}
          </NextButton>
        </View>
      </View>
    </FadeModal>
  );
}
