import { z } from 'zod';

import { camel, record } from '@/api/record';
import { parseReply, parseRows, requireSuccess, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

import type { updateBankAccountRequested } from './actions';
import { BankAccountSchema, BankSchema, type BankSearch } from './records';

// The screens tell of a failed search or load in its place.
export const fetchBanks = ({ code, name, hira }: BankSearch = {}) =>
  memberRequest({ path: '/v1/others/banks', query: { bank_code: code, name, hira }, quiet: true });

export const fetchBankBranches = (bankCode: string, { code, name, hira }: BankSearch = {}) =>
  memberRequest({
    path: `/v1/others/banks/${bankCode}`,
    query: { branch_code: code, name, hira },
    quiet: true,
  });

export const fetchBankAccount = () => memberRequest({ path: '/v1/users/bank_account', quiet: true });

export const updateBankAccount = (account: ReturnType<typeof updateBankAccountRequested>) =>
  memberRequest({
    path: '/v1/users/bank_account',
    json: {
      bank_code: account.bankCode,
      branch_code: account.branchCode,
      account_type: account.accountType,
      account_number: account.accountNumber,
      first_name: account.firstName,
      last_name: account.lastName,
    },
    quiet: true,
  });

export const parseFetchBanksResponse = (reply: Reply) => parseRows(reply, 'banks', BankSchema).rows;
export const parseFetchBankBranchesResponse = (reply: Reply) => parseRows(reply, 'branches', BankSchema).rows;

const AccountReply = record('FetchBankAccountSucceeded', () =>
  z.object({
    result: z.literal(true),
    message: z.string(),
    bankAccount: BankAccountSchema.schema().nullable(),
  }),
);

/** Null when the member has named no account yet. */
export const parseFetchBankAccountResponse = (reply: Reply) =>
  parseReply(reply, AccountReply, ({ bank_account: account, ...body }) => ({
    ...body,
    bankAccount: account ? camel(account) : null,
  })).bankAccount;

export const parseUpdateBankAccountResponse = requireSuccess;
