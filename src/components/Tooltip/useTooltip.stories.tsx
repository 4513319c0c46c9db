/*
 * Leaves the place and the visibility to the hook: the long press goes straight to `show`, and
 * `tooltip`, null until then, is rendered beside what is held.
 */
import type { Stories } from '@/catalogue/stories';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { t } from '@/localization/translate';

import { useTooltip } from './useTooltip';

function Held() {
  const { show, tooltip } = useTooltip(t('chat.DeleteImage'), () => undefined);
  return (
    <>
      <Pressable onLongPress={show} style={{ padding: 24 }}>
        <Text>{t('common.Photo')}</Text>
      </Pressable>
      {tooltip}
    </>
  );
}

export const stories: Stories = { 'above what is held down': Held };
