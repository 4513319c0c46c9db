/*
 * Puts the pop-up sheet behind a button, because its visibility is decided from outside. Sheet
 * holds the open state: the button sets it, and either handler clears it.
 */
import { useState } from 'react';

import type { Stories } from '@/catalogue/stories';
import { Text } from '@/components/Text/Text';
import { TextButton } from '@/components/TextButton/TextButton';
import { t } from '@/localization/translate';

import { BottomPopUpModule, type BottomPopUpModuleProps } from './BottomPopUpModule';

/**
 * The props are spread last, so a story can replace each default above them, but the children
 * written here stay.
 */
function Sheet(props: Partial<BottomPopUpModuleProps>) {
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  return (
    <>
      <TextButton text={t('common.SeeMore')} onPress={() => setOpen(true)} />
      <BottomPopUpModule
        isModalVisible={isOpen}
        menuTitle={t('searchFilter.basicProfile.LivesIn')}
        onCancelModalHandler={close}
        onDoneModalHandler={close}
        {...props}
      >
        <Text>{t('searchFilter.Placeholder')}</Text>
      </BottomPopUpModule>
    </>
  );
}

export const stories: Stories = {
  'Cancel and Done': () => <Sheet isCancelButtonVisible isDoneButtonVisible />,
  'Done disabled': () => <Sheet isDoneButtonVisible isDoneButtonEnabled={false} />,
  'no buttons': () => <Sheet />,
};
