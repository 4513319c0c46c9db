/*
 * Decides whether an account draft is complete and whether it differs from the saved one; EditBank
 * enables its button from both answers.
 */
import type { BankAccount } from '@/features/editBank/records';

type Form = Partial<BankAccount> | undefined;

/**
 * The exact length, neither a minimum nor a maximum; EditBank also shows it in the placeholder.
 */
export const numberLength = 7;

/**
 * A missing form or an empty field gives false, and true lets the compiler treat the form as a
 * full BankAccount.
 */
export const checkFilledInputAccount = (form: Form): form is BankAccount =>
  Boolean(
    form?.accountName &&
    form.accountType &&
    form.bankCode &&
    form.branchCode &&
    form.accountNumber?.length === numberLength &&
    form.lastName &&
    form.firstName,
  );

const compared = ['accountName', 'bankCode', 'branchCode', 'lastName', 'firstName', 'accountNumber'] as const;

/** Whether the form says what is saved already. */
export const checkSameAccountValue = (form: Form, saved: BankAccount | null | undefined): boolean =>
  Boolean(saved) && compared.every((field) => saved?.[field] === form?.[field]);
