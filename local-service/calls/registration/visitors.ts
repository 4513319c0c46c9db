/*
 * Serves people who have no account yet. Three calls store, read and forget an entry for their
 * device in world.devices, and all of them take its key from the query through deviceKey. The
 * fourth call shows a few members as examples.
 */
import { openCall } from '../../core/call.ts';
import type { CallRequest } from '../../core/call.ts';
import { done, errorCode, ok, Refusal } from '../../core/reply.ts';
import { searchRow } from '../../records/listedMember.ts';

/** The device of somebody who looked at example members without signing up yet. */
interface DeviceEntry {
  result: true;
  message: string | null;
  content: { device_id: string; platform_type: string; device_token: string | null; later: boolean };
}

function deviceKey({ query }: CallRequest): string {
  const id = query.text('device_id');
  const platform = query.text('platform_type');
  if (id === '' || !['ios', 'android'].includes(platform)) {
    throw new Refusal('missing', errorCode.lackRequestParam);
  }
  // The platform is part of the key, so the same id on ios and android makes two entries, such as
  // "ios abc" and "android abc".
  return `${platform} ${id}`;
}

function deviceEntry(request: CallRequest): DeviceEntry {
  const entry = request.world.devices.get(deviceKey(request));
  if (!entry) throw new Refusal('missing', errorCode.notFound, 404);
  return {
    result: true,
    message: null,
    content: {
      device_id: request.query.text('device_id'),
      platform_type: request.query.text('platform_type'),
      device_token: entry.deviceToken,
      later: entry.later,
    },
  };
}

const storeDevice = openCall('POST', '/v1/before_create', (request) => {
  const { query, world } = request;
  // Storing again under the same key replaces the whole entry: without a device_token the earlier
  // one gives way to null.
  world.devices.set(deviceKey(request), {
    deviceToken: query.text('device_token') || null,
    later: query.flag('later'),
  });
  // Reads the entry back, so storing and reading answer alike. It has to follow the set, or a new
  // device would be refused with 404.
  return ok(deviceEntry(request));
});

const readDevice = openCall('GET', '/v1/before_create', (request) => ok(deviceEntry(request)));

const forgetDevice = openCall('POST', '/v1/before_create/delete', (request) => {
  request.world.devices.delete(deviceKey(request));
  return done();
});

const exampleMembers = openCall('GET', '/v1/example', ({ query, world, country, origin }) => {
  // Whatever is not male, a missing value included, shows women.
  const sex = query.text('target_gender') === 'male' ? 'male' : 'female';
  // The cut to 30 comes after the filters, so members who are unconfirmed or have no picture take
  // up no places.
  const rows = [...world.accounts.values()]
    .filter((account) => account.country === country && account.sex === sex)
    .filter((account) => account.confirmed && account.pictures.length > 0)
    .slice(0, 30)
    .map((account) => ({ profile: searchRow(account, origin) }));
  // disp_count gives the limit, not the number of rows, which can be lower.
  return ok({ profiles: rows, disp_count: 30, sort: 0, loaded_page_index: 1, next_target: '' });
});

export const visitorCalls = [storeDevice, readDevice, forgetDevice, exampleMembers];
