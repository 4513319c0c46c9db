/*
 * Lets the picture be opened again and again from a button, although it closes itself without
 * telling its parent.
 */
import { useState } from 'react';

import points from '@assets/images/point_present/point_present_10pt_ja.webp';

import type { Stories } from '@/catalogue/stories';
import { TextButton } from '@/components/TextButton/TextButton';
import { t } from '@/localization/translate';

import { ModalImage } from './ModalImage';

function Bonus() {
  const [visible, setVisible] = useState(false);
  const show = () => {
    // After a member has closed the picture, `visible` is still true here. It has to be rendered
    // as false once, or turning it true would be no change; the timeout keeps the two updates from
    // being batched into one.
    setVisible(false);
    setTimeout(() => setVisible(true), 0);
  };
  return (
    <>
      <TextButton text={t('common.SeeMore')} onPress={show} />
      <ModalImage
        name={t('startUpModal.Present')}
        visible={visible}
        image={points}
        width={280}
        height={280}
      />
    </>
  );
}

export const stories: Stories = { 'A tap beside it closes it': Bonus };
