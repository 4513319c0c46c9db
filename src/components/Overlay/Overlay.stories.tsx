/*
 * Opens the same prompt in either place, over the whole window or within the view in which it
 * stands, so that the two can be compared.
 */
import { useState } from 'react';
import { View } from 'react-native';

import type { Stories } from '@/catalogue/stories';
import { FadeModal } from '@/components/FadeModal/FadeModal';
import { Text } from '@/components/Text/Text';
import { TextButton } from '@/components/TextButton/TextButton';
import { t } from '@/localization/translate';
import { theme } from '@/theme/theme';

function Prompt({ place }: { place: 'window' | 'stack' }) {
  // The prompt doesn't close by itself: `onDismiss` has to turn this false.
  const [isVisible, setVisible] = useState(false);
  // The fixed height gives the "stack" prompt a bounded area to fill; the "window" one isn't held
  // by it.
  return (
    <View style={{ height: 220 }}>
      <TextButton text={t('common.SeeMore')} onPress={() => setVisible(true)} />
      <FadeModal
        name={t('common.Comfirm')}
        place={place}
        isVisible={isVisible}
        onDismiss={() => setVisible(false)}
      >
        <Text style={{ padding: 24, borderRadius: 16, backgroundColor: theme.colors.white.hex }}>
          {t('common.Saved')}
        </Text>
      </FadeModal>
    </View>
  );
}

export const stories: Stories = {
  'above everything': () => <Prompt place="window" />,
  'within the view in which it stands': () => <Prompt place="stack" />,
};
