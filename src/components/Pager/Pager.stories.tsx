import { useRef } from 'react';
import { View } from 'react-native';

import type { Stories } from '@/catalogue/stories';
import { Text } from '@/components/Text/Text';
import { TextButton } from '@/components/TextButton/TextButton';

import { Pager, type PagerHandle } from './Pager';

function Hundred() {
  const pager = useRef<PagerHandle>(null);
  return (
    <View style={{ height: 200 }}>
      <Pager
        ref={pager}
        count={100}
        initialPage={49}
        renderPage={(page, isInFront) => (
          <Text>
            {page + 1}
            {isInFront && ' ●'}
          </Text>
        )}
      />
      <TextButton text="51" onPress={() => pager.current?.turnTo(50)} />
    </View>
  );
}

export const stories: Stories = { 'A hundred pages': Hundred };
