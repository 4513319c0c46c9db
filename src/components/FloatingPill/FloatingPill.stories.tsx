import { View } from 'react-native';

import type { Stories } from '@/catalogue/stories';
import { t } from '@/localization/translate';

import { FloatingPill } from './FloatingPill';

const pill = (isDone: boolean) =>
  function Pill() {
    return (
      <View style={{ height: 80 }}>
        <FloatingPill text={t('genreDetail.joinGenre')} isDone={isDone} onPress={() => undefined} />
      </View>
    );
  };

export const stories: Stories = { 'To do': pill(false), Done: pill(true) };
