/*
 * Keeps the bank account of a member and takes requests to transfer their cash to it. An account
 * must be saved, and selfConfirmedAt set, before a transfer can be requested. A request moves its
 * amount from me.cash to me.transfers, and the list of transfers is built from those bare amounts.
 * The lower limit and the fee come from transferTerms, the same object that the terms call hands
 * to clients.
 */
import { memberCall } from '../../core/call.ts';
import { done, errorCode, ok, Refusal } from '../../core/reply.ts';
import { say } from '../../core/texts.ts';
import { banks, branchesOf } from '../../masters/banks.ts';
import { transferTerms, type BankAccount } from '../../world/payouts.ts';

const accountPath = '/v1/users/bank_account';
const transferPath = '/v1/users/transfer_requests';

/** The account as its owner reads it: with names beside the codes. */
function told(account: BankAccount) {
  // A branch is searched for only within its bank, so an unknown bank code leaves both names
  // empty. saveAccount relies on this to recognise bad codes.
  const bank = banks.find(({ code }) => code === account.bank_code);
  const branch = bank && branchesOf(bank).find(({ code }) => code === account.branch_code);
  return {
    ...account,
    bank_name: bank?.name ?? '',
    branch_name: branch?.name ?? '',
    account_name: account.account_type === 1 ? '普通' : '当座',
  };
}

const readAccount = memberCall('GET', accountPath, 'query', ({ me }) =>
  ok({ result: true, message: '', bank_account: me.bankAccount && told(me.bankAccount) }),
);

/**
 * Builds the whole account first and lets told check the codes: an unknown bank or branch yields
 * an empty name and fails isWhole. me.bankAccount is replaced only after all checks, so a refused
 * save keeps the former account.
 */
const saveAccount = memberCall('POST', accountPath, 'query', ({ me, body, language }) => {
  const account: BankAccount = {
    bank_code: body.text('bank_code'),
    branch_code: body.text('branch_code'),
    account_type: body.number('account_type') ?? 0,
    account_number: body.text('account_number'),
    first_name: body.text('first_name'),
    last_name: body.text('last_name'),
  };
  const { bank_name, branch_name } = told(account);
  const isWhole = bank_name && branch_name && account.first_name && account.last_name;
  // A missing account_type has become 0 and is refused here. The number must be exactly seven
  // digits and stays a string, which keeps leading zeros: '0123456' passes, '123456' doesn't.
  if (!isWhole || ![1, 2].includes(account.account_type) || !/^\d{7}$/.test(account.account_number)) {
    throw new Refusal('badBankAccount', errorCode.invalid);
  }
  me.bankAccount = account;
  return done(say(language, 'saved'));
});

const readTerms = memberCall('GET', '/v1/livecasts/base_info', 'query', () =>
  ok({ result: true, message: '', agora: { appid: 'local' }, transfer_request: transferTerms }),
);

/**
 * The fee is told beside each amount and isn't taken off the total: requests of 3000 and 5000 give
 * 8000.
 */
const readTransfers = memberCall('GET', transferPath, 'query', ({ me }) =>
  ok({
    result: true,
    message: '',
    total_amount: me.transfers.reduce((sum, amount) => sum + amount, 0),
    user_transfer_requests: me.transfers.map((amount) => ({
      transfer_status: 'requested',
      fixed_at: null,
      amount,
      transaction_fee: transferTerms.transaction_fee,
      transfer_params: null,
    })),
  }),
);

const requestTransfer = memberCall('POST', transferPath, 'query', ({ me, body }) => {
  const amount = body.number('amount') ?? 0;
  if (!me.bankAccount || me.certification.selfConfirmedAt === null) {
    throw new Refusal('badBankAccount', errorCode.denied);
  }
  // Both bounds are allowed values: with 5000 in cash, 5000 can be requested but 5001 can't. The
  // upper bound keeps the subtraction below from taking cash under zero.
  if (!Number.isInteger(amount) || amount < transferTerms.amount_lower_limit || amount > me.cash) {
    throw new Refusal('badTransferAmount', errorCode.invalid);
  }
  me.cash -= amount;
  me.transfers.push(amount);
  return ok({ result: true, message: '', cash: me.cash });
});

export const transferCalls = [readAccount, saveAccount, readTerms, readTransfers, requestTransfer];
