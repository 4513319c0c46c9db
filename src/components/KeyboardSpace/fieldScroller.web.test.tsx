import { fireEvent, render, screen } from '@testing-library/react';
import { ScrollView, TextInput } from 'react-native';

import { fieldScroller } from './fieldScroller';

it('leaves the field in use its keys when the page scrolls to it', () => {
  render(
    <ScrollView {...fieldScroller} testID="form">
      <TextInput testID="field" />
    </ScrollView>,
  );
  const field = screen.getByTestId('field');
  field.focus();
  fireEvent.scroll(screen.getByTestId('form'));
  expect(document.activeElement).toBe(field);
});
