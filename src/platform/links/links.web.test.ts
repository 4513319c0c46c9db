/*
 * Checks the browser's side of links: own ones reach the listeners, web addresses open a new tab,
 * and a launch link is read from the page's query.
 */
import { onLink, openLink, readLaunchLink } from './links';

/**
 * Browsers also return null when asked for `noopener`.
 */
const open = jest.spyOn(window, 'open').mockReturnValue(null);

it('feeds links of the client’s own scheme back to the client', async () => {
  const listener = jest.fn();
  const stop = onLink(listener);
  await openLink('quorel://chat/12');
  stop();
  await openLink('quorel://chat/13');
  expect(listener.mock.calls).toEqual([['quorel://chat/12']]);
  expect(open).not.toHaveBeenCalled();
});

it('opens other addresses in a tab that can’t reach back, and scripts nowhere', async () => {
  await openLink('https://quorel.example/help');
  await expect(openLink('javascript:alert(1)')).rejects.toThrow('can’t be opened');
  // The single call shows that the script was refused before any window opened.
  expect(open.mock.calls).toEqual([['https://quorel.example/help', '_blank', 'noopener']]);
});

it('takes a launch link from its own address, of its own scheme only', async () => {
  const start = (link: string) => {
    // Changes the page's address without loading it. The link is encoded so that its own
    // characters can't break up the query.
    window.history.replaceState(null, '', `/?link=${encodeURIComponent(link)}`);
    return readLaunchLink();
  };
  await expect(start('quorel://chat/12')).resolves.toBe('quorel://chat/12');
  await expect(start('https://elsewhere.example')).resolves.toBeNull();
});
