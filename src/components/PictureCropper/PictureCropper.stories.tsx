/*
 * Lets the catalogue try the cropper: a button asks for a crop of a sample picture and the answer
 * is printed below as JSON.
 */
import { useState } from 'react';

import { memberPicture } from '@/catalogue/samples';
import type { Stories } from '@/catalogue/stories';
import { Text } from '@/components/Text/Text';
import { TextButton } from '@/components/TextButton/TextButton';
import { t } from '@/localization/translate';
import { askForCrop } from '@/platform/imagePicker/drawnCrops';

function Chooser({ shape }: { shape?: number }) {
  const [crop, setCrop] = useState('');
  const ask = async () => {
    // For a shape of 1.6, `wholePicture` makes the widest part of these 900 by 1200 pixels 750
    // wide, as 1200 / 1.6 = 750.
    const picture = { ...memberPicture(101), width: 900, height: 1200 };
    const answer = await askForCrop(picture, shape).catch(() => undefined);
    setCrop(JSON.stringify(answer));
  };
  return (
    <>
      <TextButton text={t('pictureCropper.Title')} onPress={() => void ask()} />
      <Text>{crop}</Text>
    </>
  );
}

export const stories: Stories = {
  'over a screen': () => <Chooser />,
  'for a document': () => <Chooser shape={1.6} />,
};
