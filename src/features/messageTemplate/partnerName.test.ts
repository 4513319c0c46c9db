import { convertMessageTemplate } from './partnerName';

test.each([
  ['Hi @@, or ＠＠!', 'Hi Ken, or Ken!'],
  ['@ and @＠ stay', '@ and @＠ stay'],
  ['@@@', 'Ken@'],
])('"%s" becomes "%s"', (template, text) => expect(convertMessageTemplate(template, 'Ken')).toBe(text));

it('takes a name as it is written', () => expect(convertMessageTemplate('@@', '$&')).toBe('$&'));
