/*
 * Catalogue entry with a button that opens the explaining sheet on sample texts.
 */
import { useState } from 'react';

import camera from '@assets/images/edit_profile/raw_media/camera.webp';

import type { Stories } from '@/catalogue/stories';
import { Text } from '@/components/Text/Text';
import { TextButton } from '@/components/TextButton/TextButton';
import { t } from '@/localization/translate';

import { ExplainingSheet } from './ExplainingSheet';

/**
 * Keeps the open state, which the sheet doesn't hold itself: the text button sets it, and
 * onDismiss, which the sheet's closing button calls too, takes it back.
 */
function Sheet() {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <TextButton text={t('common.SeeMore')} onPress={() => setOpen(true)} />
      <ExplainingSheet
        visible={isOpen}
        onDismiss={() => setOpen(false)}
        picture={camera}
        caption="Without retouching"
        title="Unedited camera"
        badge="Gold only"
      >
        <Text>What it is good for.</Text>
      </ExplainingSheet>
    </>
  );
}

export const stories: Stories = { Sheet };
