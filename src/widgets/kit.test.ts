/**
 * Checks that `kit` loads a module at its first use, by having mocked modules note their names
 * here. Jest lets its hoisted factories use this list because of the `mock` prefix.
 */
const mockLoaded: string[] = [];
jest.mock('@/components/Text/Text', () => (mockLoaded.push('Text'), { Text: 'Text' }));
jest.mock('./WebView/WebView', () => (mockLoaded.push('WebView'), { WebView: 'WebView' }));

it('loads a component when it is used, not before', () => {
  const kit = require('./kit') as typeof import('./kit');
  expect(mockLoaded).toEqual([]);
  expect(kit.Text).toBe('Text');
  expect(mockLoaded).toEqual(['Text']);
});
