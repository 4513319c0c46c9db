import { memberCall, openCall } from '../../core/call.ts';
import { ok } from '../../core/reply.ts';
import { dateAreasOf, masterKeys, mastersOf } from '../../masters/index.ts';

const allMasters = memberCall('GET', '/v1/profile_masters/list_master', 'query', ({ country }) => {
  const masters = mastersOf(country);
  return ok({
    result: true,
    message: '',
    masters: masterKeys.map((key) => ({ key, contents: masters[key] })),
  });
});

const figures = memberCall('GET', '/v2/profile_masters/figure', 'query', ({ country }) =>
  ok({ result: true, message: '', contents: mastersOf(country).figure }),
);

const dateAreas = openCall('GET', '/v1/profile_masters/date_area', ({ country }) =>
  ok({ result: true, message: '', contents: dateAreasOf(country) }),
);

export const masterCalls = [allMasters, figures, dateAreas];
