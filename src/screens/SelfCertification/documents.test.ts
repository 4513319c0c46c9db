import { completed, selfCertDocument } from './documents';

const { license, myNumberCard } = selfCertDocument;
const draft = {
  name: ' 山田 葵 ',
  birthday: '1996-02-29',
  address: '東京都',
  document_image_front: 'front',
  document_image_back: 'back',
  document_image_self: 'self',
};

it('sends what the document asks for, and never the number on the back of a My Number card', () => {
  expect(completed(draft, license)).toEqual({ ...draft, name: '山田 葵', document_type: '1' });
  expect(completed(draft, myNumberCard)).toMatchObject({
    document_type: '0',
    document_image_back: undefined,
  });
});

it.each([
  ['without a document', draft, undefined],
  ['without a name', { ...draft, name: '  ' }, license],
  ['without the back', { ...draft, document_image_back: undefined }, license],
  ['without a selfie', { ...draft, document_image_self: undefined }, myNumberCard],
])('is not complete %s', (_, filledIn, chosen) => {
  expect(completed(filledIn, chosen)).toBeUndefined();
});
