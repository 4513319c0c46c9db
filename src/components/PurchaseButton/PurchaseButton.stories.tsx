/*
 * Shows three buttons sharing a row: a label with the plus sign, a label without it, and the logo
 * in place of a label.
 */
import { View } from 'react-native';

import type { Stories } from '@/catalogue/stories';

import { CommonPurchaseButton } from './CommonPurchaseButton';

const nothing = () => undefined;

export const stories: Stories = {
  'Three in a row': () => (
    <View style={{ flexDirection: 'row', paddingTop: 8 }}>
      <CommonPurchaseButton buttonText="購入・Buy" onPress={nothing} />
      <CommonPurchaseButton buttonText="確認・Confirm" hidePlusButton onPress={nothing} />
      <CommonPurchaseButton quorelPlusButton onPress={nothing} />
    </View>
  ),
};
