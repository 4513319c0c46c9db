import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { testStore } from '@/store/testStore';

import { sendLargeForm } from './largeForm';

jest.mock('@/platform/settings/settings', () => ({
  settings: { MAIN_API_URL: 'https://quorel.example/api', MAIN_API_ID_URL: 'https://quorel.example/id/api' },
}));

const textOf = (blob: Blob) =>
  new Promise((resolve) => {
    const reader = new FileReader();
    reader.onload = () => resolve(reader.result);
    reader.readAsText(blob);
  });

it('sends a long text as a field among others', async () => {
  const { store, calls } = testStore([], { 'POST /v1/movie': { body: {} } });
  store.dispatch(loginSucceeded('T', {} as PersonalInfo));
  const { config } = await sendLargeForm({
    path: '/v1/movie',
    fields: { target_sort_order: 2, is_raw: undefined },
    large: {
      name: 'movie',
      async text(take) {
        await take('data:');
        await take('AAAA');
      },
    },
  });
  const [, boundary] =
    /^multipart\/form-data; boundary=(.+)$/.exec(String(config.headers['Content-Type'])) ?? [];
  expect(await textOf(calls[0]?.body as Blob)).toBe(
    [
      `--${boundary}`,
      'Content-Disposition: form-data; name="target_sort_order"',
      '',
      '2',
      `--${boundary}`,
      'Content-Disposition: form-data; name="movie"',
      '',
      'data:AAAA',
      `--${boundary}--`,
      '',
    ].join('\r\n'),
  );
});
