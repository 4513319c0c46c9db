import type { Settings } from '@/platform/settings/contract';

const site = 'https://quorel.example';

/** Whether the login goes with the path on the service's site, where its API has these addresses. */
function travels(path: string, japan = `${site}/api`, indonesia = `${site}/id/api`): boolean {
  const settings: Partial<Settings> = {
    MAIN_API_URL: japan,
    MAIN_API_ID_URL: indonesia,
    QUOREL_WEB_URL: site,
    QUOREL_HELP_URL: '',
    QUOREL_MEMBER_URL: 'https://member-site.example',
  };
  let loaded = '';
  jest.isolateModules(() => {
    jest.doMock('@/platform/settings/settings', () => ({ settings }));
    const { withLogin } = jest.requireActual<typeof import('./serviceAddress')>('./serviceAddress');
    loaded = withLogin(path.startsWith('/') ? site + path : path, 'T');
  });
  return loaded.includes('auth_token=T');
}

it.each([
  '/api/v1/profile_movies/100010',
  '/id/api/v1/profile_movies/100010',
  '/api?x=1',
  'https://member-site.example/api/v1/profile_movies/100010',
  '//api//v1/profile_movies/100010',
  '/./api/./v1/profile_movies/100010',
  '/webpages/../api/v1/profile_movies/100010',
  '/webpages/%2E%2e/api/v1/profile_movies/100010',
  '/API/v1/profile_movies/100010',
  '/%61pi/v1/profile_movies/100010',
  '/%2561p%2569/v1/profile_movies/100010',
  '/%25252561pi/v1/profile_movies/100010',
  '/%%361pi/v1/profile_movies/100010',
  '/%2Fapi%2Fv1/profile_movies/100010',
  '/api;a=1/v1/profile_movies/100010',
  '/api/v1/profile_movies/100010%E0%A4%A',
  `${site}\\api/v1/profile_movies/100010`,
  '/webpages%5C..%5Capi/v1/profile_movies/100010',
  // Who takes only plain signs for a way up finds the movie in these, and anybody else a page.
  '/api/v1/profile_movies/100010%2F..%2F..%2F..%2F..%2Fwebpages',
  '/api/v1/profile_movies/100010\\..\\..\\..\\..\\webpages',
  '/webpages/..;/api/v1/profile_movies/100010',
])('no login goes with %s, where the API may spend its points', (path) => {
  expect(travels(path)).toBe(false);
});

it.each([
  '/',
  '/id/webpages/support',
  '/webpages/api',
  '/apis/list',
  '/webpages/how_to_%20self_introiduction',
  '/webpages/100%',
  '/webpages/%E0%A4%A',
  '/page/x?next=/api/v1/a\\b/../c',
  '/v1',
])('the login goes with the page %s', (path) => {
  expect(travels(path)).toBe(true);
});

it.each([
  ['https://api.quorel.example', '/webpages/support', true],
  ['https://api.quorel.example', 'https://api.quorel.example/v1/profile_movies/100010', false],
  ['https://api.quorel.example/api', '/webpages/support', true],
  [site, '/webpages/support', true],
  [site, '/v1/profile_movies/100010', false],
  [site, '/%76%31/profile_movies/100010', false],
])('with the API at %s, the login goes with %s: %s', (api, path, expected) => {
  expect(travels(path, api, `${site}/id/api`)).toBe(expected);
});
