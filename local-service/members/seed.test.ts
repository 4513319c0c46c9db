/*
 * Checks the member seed against the option lists and against itself, with one set of members
 * drawn for a fixed noon in June 2026. Most tests read that shared set; the first one draws anew
 * for several days and compares the results. Failure messages carry the day, field, member or
 * option at fault, since the tests run in loops.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { dateAreaName, masterKeys, masterName, mastersOf } from '../masters/index.ts';
import type { Country, MasterKey } from '../masters/index.ts';
import { ageOn } from './birthday.ts';
import { seedMembers } from './seed.ts';
import type { Member } from './types.ts';

const now = new Date('2026-06-15T12:00:00Z');
const members = seedMembers(now);

test('the same members are there on every day', () => {
  // Birthday, sign-in, creation and certification times move with the given day, so they are taken
  // out before the comparison. The birthday is still tested here: it must give the member's stored
  // age on that very day.
  const lasting = (day: Date) =>
    seedMembers(day).map(({ birthday, currentSignInAt, createdAt, certification, ...member }) => {
      assert.equal(ageOn(birthday, day), member.age, `${birthday} on ${day.toISOString()}`);
      return member;
    });
  // These days cover the turn of a year and a leap day with the day after it, where counting an
  // age back to a birthday goes wrong most easily.
  const days = ['2026-12-31', '2027-01-01', '2028-02-29', '2028-03-01', '2028-12-30'];
  for (const day of days) assert.deepEqual(lasting(new Date(`${day}T12:00:00Z`)), lasting(now), day);
});

test('members differ in what identifies them', () => {
  for (const field of ['id', 'uniqueKey', 'email', 'phone'] as const) {
    assert.equal(new Set(members.map((member) => member[field])).size, members.length, field);
  }
});

test('all members are adults', () => {
  for (const { name, age } of members) assert.ok(age >= 18 && age <= 60, `${name}, ${age}`);
});

test('both countries offer every option list, each with ids of its own', () => {
  for (const country of ['JP', 'ID'] as Country[]) {
    for (const key of masterKeys) {
      const ids = mastersOf(country)[key].map((item) => item.id);
      assert.ok(ids.length > 2, `${country} ${key}`);
      assert.equal(new Set(ids).size, ids.length, `${country} ${key}`);
    }
  }
});

/**
 * Pairs each chosen id with the key of the list it comes from, so that one loop can look them all
 * up. Address and birthplace share the list `prefecture`, and a list of ids becomes one pair for
 * each id.
 */
function chosen({ choices }: Member): [MasterKey, number | null][] {
  const lists: [MasterKey, number[]][] = [
    ['visual_type', choices.visualTypeIds],
    ['personality', choices.personalityIds],
    ['date_convenient_day', choices.dateConvenientDayIds],
  ];
  return [
    ['prefecture', choices.addressId],
    ['prefecture', choices.birthPlaceId],
    ['figure', choices.figureId],
    ['annual_income', choices.annualIncomeId],
    ['job', choices.jobId],
    ['education_background', choices.educationId],
    ['have_child', choices.haveChildId],
    ['request_until_meet', choices.requestUntilMeetId],
    ['drinking_habit', choices.drinkingId],
    ['smoking_habit', choices.smokingId],
    ['holiday', choices.holidayId],
    ['blood', choices.bloodId],
    ['date_convenient_time', choices.dateConvenientTimeId],
    ...lists.flatMap(([key, ids]) => ids.map((id): [MasterKey, number] => [key, id])),
  ];
}

test('every option that a member chose exists in the lists of the country', () => {
  for (const member of members) {
    for (const [key, id] of chosen(member)) {
      if (id !== null) assert.ok(masterName(member.country, key, id), `${member.id} ${key} ${id}`);
    }
    // Date areas have a lookup of their own and are therefore not among the pairs of `chosen`.
    for (const id of member.choices.dateAreaIds) assert.ok(dateAreaName(member.country, id), `area ${id}`);
  }
});

test('no blank in a text is left open', () => {
  for (const { id, texts } of members) {
    // A text that is null counts as empty here. The pattern finds braces of unfilled blanks as
    // well as the words that a missing value leaves in a template string.
    for (const text of Object.values(texts)) assert.doesNotMatch(text ?? '', /[{}]|undefined|null/, `${id}`);
  }
});

test('every member has three to five pictures, the first one accepted and the main one', () => {
  for (const { id, pictures } of members) {
    assert.ok(pictures.length >= 3 && pictures.length <= 5, `${id}`);
    // Comparing the whole filtered list also proves that there is exactly one main picture.
    assert.deepEqual(
      pictures.filter((picture) => picture.main).map((picture) => [picture.index, picture.state]),
      [[0, 'accepted']],
    );
  }
});
