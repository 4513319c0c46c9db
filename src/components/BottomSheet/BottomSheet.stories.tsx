/*
 * Shows the bottom sheet with three kinds of content, each opened by a button. Sheet keeps the
 * visibility that the bottom sheet itself doesn't hold, and passes a story's props and children on
 * to it.
 */
import { useState } from 'react';
import { View } from 'react-native';

import type { Stories } from '@/catalogue/stories';
import { List } from '@/components/List/List';
import { Text } from '@/components/Text/Text';
import { TextButton } from '@/components/TextButton/TextButton';
import { TextInput } from '@/components/TextInput/TextInput';
import { t } from '@/localization/translate';

import { BottomSheet, type BottomSheetProps } from './BottomSheet';

const rows = Array.from({ length: 60 }, (_, index) => String(index + 1));

/**
 * Dismissing only clears the state here; a story's own props come last and win over these.
 */
function Sheet(props: Partial<BottomSheetProps>) {
  const [isVisible, setVisible] = useState(false);
  return (
    <>
      <TextButton text={t('common.SeeMore')} onPress={() => setVisible(true)} />
      <BottomSheet
        name={t('common.Menu')}
        hasGrip
        isVisible={isVisible}
        onDismiss={() => setVisible(false)}
        {...props}
      >
        {props.children}
      </BottomSheet>
    </>
  );
}

/**
 * Only the list gets a fixed height. Its 60 rows have 16 points of padding above and below, at
 * least 1920 points together, so they can't fit into 480 and have to scroll.
 */
export const stories: Stories = {
  'as high as its content': () => (
    <Sheet>
      <Text style={{ padding: 24 }}>{t('common.Saved')}</Text>
    </Sheet>
  ),
  'a list scrolls inside': () => (
    <Sheet height={480}>
      <List data={rows} renderItem={({ item }) => <Text style={{ padding: 16 }}>{item}</Text>} />
    </Sheet>
  ),
  'a field above the keyboard': () => (
    <Sheet>
      <View style={{ padding: 24 }}>
        <TextInput placeholder={t('searchFilter.Placeholder')} />
      </View>
    </Sheet>
  ),
};
