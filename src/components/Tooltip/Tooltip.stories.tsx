/*
 * Keeps the tooltip's place in state: a long press fills it from the touch event, and pressing the
 * tip or dismissing it clears it again, which hides the tip.
 */
import { useState } from 'react';

import type { Stories } from '@/catalogue/stories';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { t } from '@/localization/translate';

import { placeOf, Tooltip, type TooltipPlace } from './Tooltip';

function Held() {
  // Starts undefined, so nothing shows before the first long press.
  const [place, setPlace] = useState<TooltipPlace>();
  const close = () => setPlace(undefined);
  return (
    <>
      <Pressable onLongPress={(event) => setPlace(placeOf(event))} style={{ padding: 24 }}>
        <Text>{t('common.Photo')}</Text>
      </Pressable>
      <Tooltip title={t('chat.DeleteImage')} place={place} onPress={close} onClose={close} />
    </>
  );
}

export const stories: Stories = { 'above what is held down': Held };
