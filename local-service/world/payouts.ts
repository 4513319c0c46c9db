/** What a woman earned with lives, on its way to her bank. */
export interface BankAccount {
  bank_code: string;
  branch_code: string;
  account_type: number;
  account_number: string;
  first_name: string;
  last_name: string;
}

export const transferTerms = {
  amount_lower_limit: 1000,
  transaction_fee: 330,
  transfer_schedule:
    '毎月15日までの申請は当月末日、16日以降の申請は翌月15日にお振り込みします。\n金融機関の休業日にあたる場合は、翌営業日のお振り込みとなります。',
};
