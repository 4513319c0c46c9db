/*
 * Checks in a browser-like document that the loading cover takes the focus away from an input
 * beneath it once loading starts.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { Button, TextInput, View } from 'react-native';

import { DarkIndicator } from './DarkIndicator';

function Form() {
  const [isSaving, setSaving] = useState(false);
  return (
    <View>
      <TextInput aria-label="Text" />
      <Button title="Save" onPress={() => setSaving(true)} />
      <DarkIndicator loading={isSaving} />
    </View>
  );
}

it('takes the field below it out of the member’s hands, so that nothing is typed on', () => {
  render(<Form />);
  const field = screen.getByLabelText('Text');
  field.focus();
  // Proves that the field had the focus; otherwise the last check would pass without the cover
  // doing anything.
  expect(document.activeElement).toBe(field);
  fireEvent.click(screen.getByRole('button'));
  expect(document.activeElement).not.toBe(field);
});
