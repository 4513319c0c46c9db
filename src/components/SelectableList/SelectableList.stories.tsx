/*
 * Shows the list with and without a limit, keeping the ticks in state as a screen would.
 */
import { useState } from 'react';
import { View } from 'react-native';

import type { Stories } from '@/catalogue/stories';

import { SelectableListDataType } from './options';
import { SelectableList } from './SelectableList';

const names = ['北海道 Hokkaido', '東京都 Tokyo', '大阪府 Osaka', '福岡県 Fukuoka', '沖縄県 Okinawa'];

/**
 * Ids are places in `names`. With `most` 2 and `start` [0, 1] the limit is reached at once: a tap
 * on place 3 brings the notice, one on place 0 unticks it and frees the other rows.
 */
function Places({ most, start = [] }: { most?: number; start?: number[] }) {
  const [chosen, setChosen] = useState(start);
  return (
    <View style={{ height: 240 }}>
      <SelectableList
        selectableListDataType={SelectableListDataType.MeetUpPost}
        data={names.map((name, id) => ({ id, name, isSelected: chosen.includes(id) }))}
        selectableMaxCount={most}
        onValueChange={({ id }) =>
          setChosen((last) => (last.includes(id) ? last.filter((other) => other !== id) : [...last, id]))
        }
      />
    </View>
  );
}

export const stories: Stories = {
  'any number': () => <Places />,
  'at its limit': () => <Places most={2} start={[0, 1]} />,
};
