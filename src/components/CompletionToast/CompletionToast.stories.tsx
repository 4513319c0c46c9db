/*
 * Shows the toast in two ways: mounted by a press and removed by its own completion, or left
 * standing without animation.
 */
import { useState } from 'react';
import { View } from 'react-native';

import check from '@assets/icons/profile-detail/check.webp';

import type { Stories } from '@/catalogue/stories';
import { TextButton } from '@/components/TextButton/TextButton';
import { t } from '@/localization/translate';

import { CompletionToast } from './CompletionToast';

/**
 * Lowering the flag on completion unmounts the toast, so that the next press mounts a fresh one.
 */
function OnDemand() {
  const [isShown, setShown] = useState(false);
  return (
    <View>
      {isShown && (
        <CompletionToast icon={check} message={t('common.Saved')} onCompletion={() => setShown(false)} />
      )}
      <TextButton text={t('common.Save')} onPress={() => setShown(true)} />
    </View>
  );
}

export const stories: Stories = {
  'fades in and out': OnDemand,
  // The toast lies outside the layout and adds no height, so the view around it provides the room.
  stays: () => (
    <View style={{ height: 340 }}>
      <CompletionToast icon={check} message={t('common.Saved')} withAnimation={false} />
    </View>
  ),
};
