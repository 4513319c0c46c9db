/*
 * Checks the texts of the status label and the membership rules. The first table renders the label
 * and compares all its texts, the next test covers the plus logo, and the last table calls the two
 * membership functions without rendering.
 */
import { render, screen } from '@testing-library/react-native';

import { Gender } from '@/api/gender';
import { ReviewStatus } from '@/api/reviewStatus';
import { isGold, isNormalCharging } from '@/features/mainUserProfile/membership';

import { StatusLabel, type StatusLabelProps } from './StatusLabel';

const JP = { country_code: 'JP' };
const ID = { country_code: 'ID' };
const { Woman, Man } = Gender;

// A refused proof reads as not confirmed in Japan, and also with an undefined country, which thus
// counts as Japan. In ID the same status reads as confirmed. A man, or a viewer without gender,
// gets an empty text.
it.each<[string, Omit<StatusLabelProps, 'testID'>]>([
  ['Age not confirmed', { gender: Woman, ageStatus: ReviewStatus.Blanked, country: JP }],
  ['Age not confirmed', { gender: Woman, ageStatus: ReviewStatus.Rejected, country: undefined }],
  ['Under review', { gender: Woman, ageStatus: ReviewStatus.Pending, country: JP }],
  ['Age confirmed', { gender: Woman, ageStatus: ReviewStatus.Accepted, country: JP }],
  ['', { gender: Woman, ageStatus: ReviewStatus.Reserve, country: JP }],
  ['', { gender: Woman, ageStatus: '' as ReviewStatus, country: JP }],
  ['Age confirmed', { gender: Woman, ageStatus: ReviewStatus.Rejected, country: ID }],
  ['', { gender: Man, ageStatus: ReviewStatus.Accepted, country: JP }],
  ['', { ageStatus: ReviewStatus.Accepted, country: ID }],
])('tells "%s" of %j', async (text, props) => {
  await render(<StatusLabel {...props} />);
  // The pattern matches even an empty string, so the blank value is found too and the order is
  // checked: title, then value.
  expect(screen.getAllByText(/^/).map((element) => element.props.children as string)).toEqual([
    'Status',
    text,
  ]);
});

it('shows a plus member her plan in place of a text', async () => {
  await render(
    <StatusLabel gender={Woman} ageStatus={ReviewStatus.Accepted} country={JP} quorelPlusMember />,
  );
  expect(screen.getByLabelText('quorel plus')).toBeTruthy();
  // queryByText gives null where getByText would throw, so absence can be tested.
  expect(screen.queryByText('Age confirmed')).toBeNull();
});

it.each([
  // normal, gold and VIP as the service sends them; then whether it's a plain paid member, or a gold one
  [false, false, false, false, false],
  [true, false, false, true, false],
  [true, true, false, false, true],
  [true, true, true, false, false],
])('ranks a member with the marks %s, %s, %s', (normal, gold, vip, isPaid, isGoldOnly) => {
  expect([isNormalCharging(normal, gold, vip), isGold(gold, vip)]).toEqual([isPaid, isGoldOnly]);
});
