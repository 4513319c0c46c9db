import { percentageEnteredBasicProfile, percentageEnteredOtherProfile } from './completion';
import { updateSelectedItemList } from './multiSelect';
import type { EditedProfile } from './records';

const text = (value: string, status = 'accepted') => ({
  value,
  wasAccepted: '',
  wasRejected: '',
  status,
  confirmedAt: null,
});
const basic = {
  name: 'Aoi',
  age: 27,
  profAddress: 'Tokyo',
  height: 160,
  visualTypeList: ['Calm'],
  profJob: 'Nurse',
  profFigure: 'Slim',
  profBirthPlace: 'Kyoto',
  profHaveChild: 'No',
};
const other = {
  age: 27,
  dream: text('Fly'),
  hobby: text('Tea', 'pending'),
  profRequestUntilMeet: 'Chat',
  personalityList: ['Calm'],
  profDrinkingHabit: 'No',
  profSmokingHabit: 'No',
  profHoliday: 'Sunday',
  dateArea: 'Ebisu',
};
const [female, male] = [{ sex: 'female' }, { sex: 'male' }];

it.each([
  [100, { ...female, ...basic }],
  [82, { ...male, ...basic }],
  [89, { ...female, ...basic, height: 0 }],
  [89, { ...female, ...basic, visualTypeList: [] }],
])('the basic profile is complete to %i percent', (percentage, profile) => {
  expect(percentageEnteredBasicProfile(profile as unknown as EditedProfile)).toBe(percentage);
});

it.each([
  [100, { ...female, ...other }],
  [88, { ...female, ...other, dream: text('Fly', 'rejected') }],
  [75, { ...female, ...other, dream: text(''), dateArea: '' }],
  // Nobody asks minors about alcohol and tobacco.
  [100, { ...male, ...other, age: 19, profDrinkingHabit: null, profSmokingHabit: null }],
  [20, { ...male, age: 19, dateArea: 'Ebisu' }],
])('the other profile is complete to %i percent', (percentage, profile) => {
  expect(percentageEnteredOtherProfile(profile as unknown as EditedProfile)).toBe(percentage);
});

it('a tap takes a choice away or puts it last', () => {
  const [a, b, c] = ['A', 'B', 'C'].map((name, id) => ({ id, name, isSelected: name !== 'B' }));
  const tap = (choice: typeof a) => updateSelectedItemList(choice!, [a!, b!, c!]).map(({ name }) => name);
  expect([tap(c), tap(b)]).toEqual([['A'], ['A', 'C', 'B']]);
});
