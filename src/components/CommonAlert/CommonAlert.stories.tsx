/*
 * Opens the alert from a button and closes it with whichever answer is chosen. Each handler has to
 * lower the flag, because an alert whose flag is still up after an answer asks again.
 */
import { useState } from 'react';

import type { Stories } from '@/catalogue/stories';
import { TextButton } from '@/components/TextButton/TextButton';
import { t } from '@/localization/translate';

import { CommonAlert } from './CommonAlert';

/**
 * Without a third text there is no third button, even though its handler is passed either way.
 */
function Question({ third }: { third?: string }) {
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  return (
    <>
      <TextButton text={t('common.SeeMore')} onPress={() => setOpen(true)} />
      <CommonAlert
        isOpen={isOpen}
        alertHeader={t('common.Comfirm')}
        alertBody={t('common.crash.Message')}
        dismissText={t('common.Cancel')}
        onDismiss={close}
        confirmText={t('common.OK')}
        onConfirm={close}
        confirmText2={third}
        onConfirm2={close}
      />
    </>
  );
}

export const stories: Stories = {
  'Two buttons': () => <Question />,
  'Three buttons': () => <Question third={t('common.SeeMore')} />,
};
