/*
 * Drives the picture viewer as a screen would: one state object holds its props and starts from
 * the closed defaults. Opening replaces the whole object, while closing changes only the visible
 * flag and leaves the picture's address in place.
 */
import { useState } from 'react';

import { memberPicture } from '@/catalogue/samples';
import type { Stories } from '@/catalogue/stories';
import { TextButton } from '@/components/TextButton/TextButton';
import { t } from '@/localization/translate';

import { ConfirmImageModal, initialConfirmImageProps } from './ConfirmImageModal';

function Viewer({ canSave }: { canSave: boolean }) {
  const [viewer, setViewer] = useState(initialConfirmImageProps);
  return (
    <>
      <TextButton
        text={t('common.SeeMore')}
        onPress={() => setViewer({ visible: true, canSave, imageSource: memberPicture(101).uri })}
      />
      <ConfirmImageModal {...viewer} onClose={() => setViewer({ ...viewer, visible: false })} />
    </>
  );
}

export const stories: Stories = {
  'may be saved': () => <Viewer canSave />,
  'only to look at': () => <Viewer canSave={false} />,
};
