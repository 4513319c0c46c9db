/*
 * Fills in the registration up to the code, which codeFor gets from the service in place of a
 * phone or mailbox. Fields are found by id, so one path serves several languages; the sex and the
 * place are tapped by their words and come in through who.
 */
import assert from 'node:assert/strict';

import type { Member } from '../harness/member.ts';
import type { Service } from '../harness/service.ts';

/** The newest code that went to this phone number or address. */
export async function codeFor(service: Service, contact: string): Promise<string> {
  // The first match counts, so this relies on the service listing its newest codes first.
  const sent = (await service.codes()).find(({ to }) => to === contact);
  assert.ok(sent, `Nothing was sent to ${contact}.`);
  return sent.code;
}

const japaneseWoman = { sex: '女性', place: '宮城県', contact: '09012345678' };

/** From the welcome screen to the first moment at home, in whatever language the member reads. */
export async function register(member: Member, service: Service, who = japaneseWoman): Promise<void> {
  await member.tap(who.sex);
  await member.tap('OK');
  await member.type('#YearInput', '1995');
  await member.type('#MonthInput', '4');
  await member.type('#DayInput', '12');
  await member.tap('#LocationWrapper');
  await member.tap(who.place);
  await member.type('#NicknameInput', 'Aoi');
  await member.tap('#NextButton1');
  await member.type('#PhoneInput', who.contact);
  await member.type('#PasswordInput', 'password1');
  await member.tap('#NextButton3');
  // codeFor looks only once, so the screen that asks for the code has to be there first.
  await member.sees('#VerificationCodeInput');
  await member.type('#VerificationCodeInput', await codeFor(service, who.contact));
  await member.tap('#AuthenticationButton');
}

/**
 * Here the contact is a mail address, typed into the same #PhoneInput.
 */
export async function registerInIndonesia(member: Member, service: Service): Promise<void> {
  await member.tap('#SelectCountry');
  await member.tap('Indonesia');
  await register(member, service, { sex: 'Pria', place: 'Bali', contact: 'budi@example.com' });
}
