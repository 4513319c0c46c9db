/*
 * Checks that an address named by the build is kept, while one it leaves out, such as
 * `QUOREL_WEB_URL`, is made from the page's origin.
 */
import { settings } from './settings';

jest.mock('expo-constants', () => ({
  expoConfig: {
    extra: { MAIN_API_URL: '', WEB_SOCKET_API_URL: 'https://socket.quorel.example', ADJUST_KEY: '' },
  },
}));

it('talks to the service that delivered the page, unless the build names another', () => {
  // Compares the listed keys only; others, such as `INSTAGRAM_URL`, may be there too.
  expect(settings).toMatchObject({
    MAIN_API_URL: 'http://localhost/api',
    MAIN_API_ID_URL: 'http://localhost/id/api',
    WEB_SOCKET_API_URL: 'https://socket.quorel.example',
    QUOREL_WEB_URL: 'http://localhost',
    ADJUST_KEY: '',
  });
});
