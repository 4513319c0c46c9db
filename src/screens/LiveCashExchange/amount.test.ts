import { amountIn, canRequest, depositOf } from './amount';

const terms = { amountLowerLimit: 1000, transactionFee: 330 };

it.each([
  ['1000', 670, true],
  ['999', 669, false],
  ['5001', 4671, false],
  ['5000', 4670, true],
  ['330', 0, false],
  [' ２０００ ', 1670, true],
  ['2500.7', 2170.7, true],
  ['1,000', undefined, false],
  ['1e3', undefined, false],
  ['0x3e8', undefined, false],
  [' ', -330, false],
])('of 5000, "%s" brings %s', (text, deposit, isAllowed) => {
  const amount = amountIn(text);
  expect(depositOf(amount, terms)).toBe(deposit);
  expect(canRequest(amount, 5000, terms)).toBe(isAllowed);
});

it('allows nothing without terms or a balance', () => {
  expect(canRequest(1000, 5000)).toBe(false);
  expect(canRequest(1000, undefined, terms)).toBe(false);
  expect(canRequest(0, 0, { amountLowerLimit: 0, transactionFee: 0 })).toBe(false);
});
