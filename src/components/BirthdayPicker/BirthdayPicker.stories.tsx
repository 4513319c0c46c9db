/*
 * Opens the picker from a button that shows the chosen date. The story keeps the visibility too,
 * as the picker relies on its caller to hide it.
 */
import { useState } from 'react';

import type { Stories } from '@/catalogue/stories';
import { TextButton } from '@/components/TextButton/TextButton';

import { BirthdayPicker } from './BirthdayPicker';

function Birthday() {
  // A leap day: changing the year alone leads to dates that don't exist, such as 29 February 1997.
  const [birthday, setBirthday] = useState('1996-02-29');
  const [isVisible, setVisible] = useState(false);
  return (
    <>
      <TextButton text={birthday} onPress={() => setVisible(true)} />
      <BirthdayPicker
        isVisible={isVisible}
        birthday={birthday}
        onConfirm={(chosen) => {
          setVisible(false);
          setBirthday(chosen);
        }}
        onCancel={() => setVisible(false)}
      />
    </>
  );
}

export const stories: Stories = { 'A birthday': Birthday };
