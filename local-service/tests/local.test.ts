/*
 * Tests what the local service adds around the client's calls: faults on request, a log, the
 * exported client's files and web pages. The service is started on a temporary folder that stands
 * in for an exported client, and both are removed at the end. Faults are set through the
 * situation, so the fresh one before each test also clears what the last test left.
 */
import assert from 'node:assert/strict';
import { mkdirSync, mkdtempSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { request } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { after, before, beforeEach, test } from 'node:test';
import { brotliDecompressSync } from 'node:zlib';
import { startService } from '../service.ts';
import type { Service } from '../service.ts';
import { Client, local, signedIn } from './client.ts';

let service: Service;
let folder: string;
before(async () => {
  folder = mkdtempSync(join(tmpdir(), 'client-'));
  writeFileSync(join(folder, 'index.html'), '<p>client</p>');
  writeFileSync(join(folder, 'entry-0123456789abcdef0123456789abcdef.js'), 'run()');
  service = await startService({ clientFolder: folder });
});
after(async () => {
  await service.stop();
  rmSync(folder, { recursive: true });
});
beforeEach(() => local(service, 'situation', { situation: 'fresh' }));

const profile = '/v1/users/me/profile';

test('faults strike the chosen calls as often as asked, and the log tells', async () => {
  const client = await signedIn(service, 'japaneseWoman');
  // Faults for one path are used up in the order given: two answers with 503, then one dropped, as
  // `times` left out means once, and the fourth call gets through.
  await local(service, 'situation', {
    faults: [
      { path: profile, status: 503, times: 2 },
      { path: profile, reply: 'dropped' },
      { path: '/v1/users/*/unread_count', reply: 'half', times: 'always' },
    ],
  });
  const refused = await client.ask('GET', profile);
  assert.deepEqual([refused.status, refused.body.result], [503, false]);
  assert.equal((await client.ask('GET', profile)).status, 503);
  // A dropped connection makes fetch reject with a `TypeError`, whereas half an answer arrives but
  // fails as JSON with a `SyntaxError`.
  await assert.rejects(client.ask('GET', profile), TypeError);
  assert.equal((await client.ask('GET', profile)).status, 200);
  await assert.rejects(client.ask('GET', '/v1/users/visitors/unread_count'), SyntaxError);

  const { body } = await local(service, `log?path=${profile}`);
  assert.deepEqual(
    body.map((entry: { status: number; fault: string | null }) => [entry.status, entry.fault]),
    [
      [503, '503'],
      [503, '503'],
      [0, 'dropped'],
      [200, null],
    ],
  );
  // The log may be read and passed around, so the login token must not appear in it.
  assert.ok(!JSON.stringify(body).includes(client.token));
});

test('faults strike calls whose path ends in a slash', async () => {
  // The fault is named without the slash and the call has one; both have to mean the same path.
  await local(service, 'situation', { faults: [{ path: '/v2/users/login', status: 503 }] });
  const { status } = await new Client(service).ask('POST', '/v2/users/login/', { form: {} });
  assert.equal(status, 503);
});

test('an answer can be lost after the work was done', async () => {
  const client = await signedIn(service, 'japaneseWoman');
  await local(service, 'situation', {
    faults: [{ path: '/v1/users/me/profile/update', reply: 'dropped', afterwards: true }],
  });
  await assert.rejects(
    client.ask('POST', '/v1/users/me/profile/update', { multipart: { tweet: 'Saved all the same' } }),
  );
  const { body } = await client.ask('GET', profile);
  assert.equal(body.profile.tweet.value, 'Saved all the same');
});

test('mistaken wishes get one clear sentence and change nothing', async () => {
  // Keeps the world object itself. The comparison at the end is by identity, so a refused wish
  // must not have put a new world in its place.
  const before = service.world;
  for (const [wish, words] of [
    [{ situation: 'sunny' }, /"sunny" is unknown; there are: fresh, crowd/],
    [{ situation: 'banned', members: ['nobody'] }, /no member "nobody"/],
    [{ faults: [{ status: 500 }] }, /needs a "path"/],
  ] as const) {
    const { status, body } = await local(service, 'situation', wish);
    assert.equal(status, 400);
    assert.match(body.error, words);
  }
  assert.equal(service.world, before);
});

test('an unknown call answers 404 in the envelope and stands out in the log', async () => {
  const { status, body } = await new Client(service).call('GET', '/v9/users/dreams');
  assert.deepEqual([status, body.result, body.error_code], [404, false, 5]);
  const log = await local(service, 'log');
  assert.deepEqual(
    log.body
      .filter((entry: { unknown: boolean }) => entry.unknown)
      .map((entry: { path: string }) => entry.path),
    ['/v9/users/dreams'],
  );
});

/** Sends the path as it stands, which fetch would tidy up first. */
const raw = (path: string) =>
  new Promise<{ status: number; headers: Record<string, unknown>; bytes: Buffer }>((resolve, reject) => {
    const { port } = service;
    // Node's `request` leaves a packed body as it came, so `bytes` are what went over the wire and
    // the caller unpacks them.
    request({ port, host: '127.0.0.1', path, headers: { 'accept-encoding': 'br' } }, async (response) => {
      const chunks: Buffer[] = [];
      for await (const chunk of response as AsyncIterable<Buffer>) chunks.push(chunk);
      resolve({ status: response.statusCode ?? 0, headers: response.headers, bytes: Buffer.concat(chunks) });
    })
      .on('error', reject)
      .end();
  });

test('the exported client is served packed, cached by its name, and nothing beside it', async () => {
  // A path that names no file gets the page, so that any screen of the client can be loaded
  // directly.
  const page = await raw('/any/screen');
  assert.equal(brotliDecompressSync(page.bytes).toString(), '<p>client</p>');
  // The page is asked for anew each time, since its name stays the same from build to build; the
  // script has a hash in its name and may be kept for good.
  assert.equal(page.headers['cache-control'], 'no-cache');
  const script = await raw('/entry-0123456789abcdef0123456789abcdef.js');
  assert.match(String(script.headers['cache-control']), /immutable/);
  // Climbing out plainly or encoded, a zero byte and a missing script all get 404; the missing
  // script must not fall back to the page.
  for (const path of ['/../package.json', '/..%2f..%2fetc%2fhosts.txt', '/%00.js', '/missing.js']) {
    assert.equal((await raw(path)).status, 404, path);
  }
});

test('a page that is open when a new build takes its place still finds its own files', async () => {
  const place = mkdtempSync(join(tmpdir(), 'builds-'));
  const link = join(place, 'client');
  // Puts a build in a folder of its own and then turns the link to it, as a new export would. Each
  // file contains the build's name, so an answer tells where it came from.
  const deliver = (build: string) => {
    mkdirSync(join(place, build));
    for (const file of ['index.html', `${build}.js`]) writeFileSync(join(place, build, file), build);
    // `force` lets the first delivery pass, when there is no link yet.
    rmSync(link, { force: true });
    // The type `junction` counts on Windows alone, where such a link needs no special rights;
    // elsewhere Node ignores it.
    symlinkSync(join(place, build), link, 'junction');
  };
  deliver('old');
  const { address, stop } = await startService({ clientFolder: link });
  const read = async (path: string) => (await fetch(address + path)).text();
  assert.equal(await read('/'), 'old');
  deliver('new');
  // `/old.js` was not asked for before the change, so it has to be found without an earlier answer
  // to repeat.
  assert.deepEqual([await read('/'), await read('/old.js'), await read('/new.js')], ['new', 'old', 'new']);
  await stop();
  rmSync(place, { recursive: true });
});

test('web pages name themselves and know a login without showing it', async () => {
  const client = await signedIn(service, 'indonesianMan');
  // The bytes are read as text without unpacking, although `raw` accepts packed ones, so these
  // pages have to come plain.
  const read = async (path: string) => (await raw(path)).bytes.toString();
  const page = await read(`/id//webpages/rule?preview=android&auth_token=${client.token}`);
  assert.match(page, /Ketentuan layanan/);
  assert.match(page, /data-signed-in="true"/);
  // The page may say that somebody is signed in, but the token from the query must not be written
  // into it.
  assert.ok(!page.includes(client.token));
  assert.match(
    await read('//webpages/how_to_%20self_introiduction'),
    /自己紹介の書き方.*data-signed-in="false"/s,
  );
});
