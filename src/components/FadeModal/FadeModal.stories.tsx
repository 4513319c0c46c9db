/*
 * Catalogue entry in which a text button opens a modal with a short notice, and a tap beside the
 * notice closes it.
 */
import { useState } from 'react';

import type { Stories } from '@/catalogue/stories';
import { Text } from '@/components/Text/Text';
import { TextButton } from '@/components/TextButton/TextButton';
import { t } from '@/localization/translate';
import { theme } from '@/theme/theme';

import { FadeModal } from './FadeModal';

/**
 * Holds the visibility, as the modal only asks to be dismissed: without the setter in onDismiss a
 * tap beside it would change nothing.
 */
function Notice() {
  const [isVisible, setVisible] = useState(false);
  return (
    <>
      <TextButton text={t('common.SeeMore')} onPress={() => setVisible(true)} />
      <FadeModal name={t('common.Saved')} isVisible={isVisible} onDismiss={() => setVisible(false)}>
        <Text style={{ padding: 24, borderRadius: 16, backgroundColor: theme.colors.white.hex }}>
          {t('common.Saved')}
        </Text>
      </FadeModal>
    </>
  );
}

export const stories: Stories = { 'A tap beside it closes it': Notice };
