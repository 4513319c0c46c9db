import { convertMessageTemplate, withoutPartnerName } from './partnerName';

test.each([
  ['Hi @@, or ＠＠!', 'Hi Ken, or Ken!'],
  ['@ and @＠ stay', '@ and @＠ stay'],
  ['@@@', 'Ken@'],
])('"%s" becomes "%s"', (template, text) => expect(convertMessageTemplate(template, 'Ken')).toBe(text));

it('takes a name as it is written', () => expect(convertMessageTemplate('@@', '$&')).toBe('$&'));

test.each([
  ['Hi @@, or ＠＠!', 'Hello! Hi Ken, or Ken! Free now?', 'Hello! Hi @@, or ＠＠! Free now?'],
  ['Hi @@, or ＠＠!', 'Hi Ken, free?', 'Hi @@, free?'],
  ['＠＠さん、こんばんは', '今夜はKen。Kenさん、こんばんは', '今夜はKen。＠＠さん、こんばんは'],
  ['Hi @@', 'Hi there', 'Hi there'],
])('after "%s", "%s" leaves room for a name again', (template, text, expected) =>
  expect(withoutPartnerName(text, template, 'Ken')).toBe(expected),
);
