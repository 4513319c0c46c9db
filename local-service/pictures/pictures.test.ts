/*
 * Checks drawn pictures, the plan behind them and the cache. The drawing tests use small widths
 * and few members, while the check of what each picture shows only reads pictureOf, so it can go
 * through every member. The cache test needs no real pictures: it works with small buffers in a
 * temporary folder of its own.
 */
import assert from 'node:assert/strict';
import { mkdtemp, readdir, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { test } from 'node:test';
import sharp from 'sharp';
import { seedMembers } from '../members/seed.ts';
import { pictureOf } from './album.ts';
import { PictureCache } from './cache.ts';
import { drawPicture } from './index.ts';

const members = seedMembers();

test('pictures are upright photos with something to see in them', async () => {
  // Every twentieth member: both sexes, both countries, all kinds of hair.
  for (const member of members.filter((_, index) => index % 20 === 0)) {
    for (const { index } of member.pictures) {
      const body = await drawPicture(member, index, 120);
      const { width, height, format } = await sharp(body).metadata();
      assert.deepEqual([width, height, format], [120, 150, 'jpeg']);
      const { channels } = await sharp(body).stats();
      assert.ok(
        channels.some(({ stdev }) => stdev > 15),
        `picture ${index} of ${member.id} is blank`,
      );
    }
  }
});

test('a picture is the same whenever it is drawn, and no other member has it', async () => {
  const [one, other] = members;
  assert.ok(one && other);
  const drawn = await drawPicture(one, 0, 80);
  assert.ok(drawn.equals(await drawPicture(one, 0, 80)));
  assert.ok(!drawn.equals(await drawPicture(other, 0, 80)));
});

test('the first picture and those of the in-app camera show the member herself', () => {
  const withoutPerson = new Set<number>();
  for (const member of members) {
    for (const { index, role } of member.pictures) {
      const { shot } = pictureOf(member, index);
      if (!shot) withoutPerson.add(member.id);
      if (index === 0 || role === 'raw')
        assert.ok(shot && !shot.pose.back, `picture ${index} of ${member.id}`);
    }
  }
  // Some members must have a picture without a person, but fewer than half of them.
  assert.ok(withoutPerson.size > 0 && withoutPerson.size < members.length / 2);
});

test('the cache draws once for all who ask, gives way to newer pictures, and outlives the service', async (t) => {
  const folder = await mkdtemp(join(tmpdir(), 'pictures-'));
  t.after(() => rm(folder, { recursive: true }));
  let made = 0;
  // Each call fills 60 bytes with its own number, so the content tells which call made it. Two
  // such buffers take 120 bytes, over the 100 that the cache is given.
  const make = () => Promise.resolve(Buffer.alloc(60, ++made));
  const cache = new PictureCache(folder, 100);

  const [one, same] = await Promise.all([cache.get('a', make), cache.get('a', make)]);
  // The same object, not just the same bytes: both callers got one result.
  assert.equal(one, same);
  await cache.get('b', make);
  assert.equal(made, 2);

  // A new cache on the same folder returns equal bytes for a, and made staying at 2 shows that
  // they weren't made again.
  assert.deepEqual(await new PictureCache(folder, 100).get('a', make), one);
  assert.notEqual(await cache.get('a', make), one, 'read again from disk, as two do not fit into memory');
  assert.equal(made, 2);
  assert.equal((await readdir(folder)).length, 2);
});
