/*
 * Shows two wheels side by side over the same ages, each with its own state, so neither holds the
 * other back.
 */
import { useState } from 'react';
import { View } from 'react-native';

import type { Stories } from '@/catalogue/stories';

import { RangePicker } from './RangePicker';

/**
 * Sixty values, from '18' at index 0 to '77' at index 59.
 */
const ages = Array.from({ length: 60 }, (_, index) => String(index + 18));

function Range() {
  const [from, setFrom] = useState('25');
  const [to, setTo] = useState('35');
  return (
    <View style={{ height: 260, flexDirection: 'row' }}>
      <RangePicker rangeArray={ages} value={from} onValueChange={setFrom} searchFilterType="age" />
      <RangePicker rangeArray={ages} value={to} onValueChange={setTo} searchFilterType="age" />
    </View>
  );
}

export const stories: Stories = { 'from and to': Range };
