import { onAppStateChange } from './appState';

it('tells each leaving of the page once, also when it is closed without being hidden first', () => {
  const heard: string[] = [];
  const stop = onAppStateChange((state) => heard.push(state));
  const visibility = jest.spyOn(document, 'visibilityState', 'get');
  const show = (state: DocumentVisibilityState) => {
    visibility.mockReturnValue(state);
    document.dispatchEvent(new Event('visibilitychange'));
  };
  show('hidden');
  window.dispatchEvent(new Event('pagehide'));
  show('visible');
  window.dispatchEvent(new Event('pagehide'));
  stop();
  show('hidden');
  expect(heard).toEqual(['background', 'active', 'background']);
});
