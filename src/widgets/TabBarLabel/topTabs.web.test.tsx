/*
 * Renders a page through the tabs' screen layout, once in front and once beside it, and checks
 * that the wrapper around its content is inert only when beside.
 */
import { render, screen } from '@testing-library/react';

import { topTabs } from './topTabs';

/**
 * Jest lets a hoisted mock factory read an outer variable only if its name begins with "mock"; it
 * is read at each render, so a test can set it first.
 */
let mockFront = '';
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockFront === 'in front' }));

it.each([
  ['in front', false],
  ['beside it', true],
])('the keyboard stays out of every list but the one in front (%s)', (place, inert) => {
  mockFront = place;
  render(topTabs.screenLayout({ route: { name: 'Matches' }, children: <button>Member</button> }));
  expect(screen.getByText('Member').parentElement).toHaveProperty('inert', inert);
});
