/*
 * Opens the sheet that offers the album and the camera, and shows the photo that comes back, once
 * with cropping and once without.
 */
import { useState } from 'react';

import type { Stories } from '@/catalogue/stories';
import { Image } from '@/components/Image/Image';
import { TextButton } from '@/components/TextButton/TextButton';
import { t } from '@/localization/translate';

import { openImagePickerActionSheet } from './imagePicker';

function Photo({ cropping }: { cropping: boolean }) {
  const [uri, setUri] = useState<string>();
  // Serves both sources. It isn't called when the member cancels, so an earlier photo stays on
  // show.
  const show = ({ path }: { path: string }) => setUri(path);
  return (
    <>
      <TextButton
        text={t('imagePickerActionSheet.SelectAnUploadMethod')}
        onPress={() => openImagePickerActionSheet(show, show, cropping)}
      />
      {uri !== undefined && <Image source={{ uri }} resizeMode="contain" style={{ height: 200 }} />}
    </>
  );
}

export const stories: Stories = {
  'A square of a photo': () => <Photo cropping />,
  'A whole photo': () => <Photo cropping={false} />,
};
