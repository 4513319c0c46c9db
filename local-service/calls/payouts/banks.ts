/*
 * Looks up banks, or one bank with its branches, narrowed by the given search fields. Both calls
 * share one filter and differ in the list and the name of the code field.
 */
import { memberCall } from '../../core/call.ts';
import type { Fields } from '../../core/fields.ts';
import { errorCode, ok, Refusal } from '../../core/reply.ts';
import { banks, branchesOf, type Bank } from '../../masters/banks.ts';

const matching = (all: readonly Bank[], query: Fields, codeField: string) => {
  // Code and hira must begin with the given text, while name may contain it anywhere. All three
  // must match, and an empty field doesn't narrow the list.
  const [code, name, hira] = [codeField, 'name', 'hira'].map((field) => query.text(field));
  return all.filter(
    (one) => one.code.startsWith(code!) && one.name.includes(name!) && one.hira.startsWith(hira!),
  );
};

const readBanks = memberCall('GET', '/v1/others/banks', 'query', ({ query }) =>
  ok({ result: true, message: '', banks: matching(banks, query, 'bank_code') }),
);

const readBranches = memberCall('GET', '/v1/others/banks/:code', 'query', ({ query }) => {
  // Compared in full, unlike the filter, as exactly one bank is meant.
  const bank = banks.find(({ code }) => code === query.text('code'));
  if (!bank) throw new Refusal('missing', errorCode.notFound, 404);
  const branches = matching(branchesOf(bank), query, 'branch_code');
  return ok({ result: true, message: '', bank, branches });
});

export const bankCalls = [readBanks, readBranches];
