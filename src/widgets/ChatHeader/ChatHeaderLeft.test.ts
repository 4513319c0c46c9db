import { formatedHeaderBackTitle } from './ChatHeaderLeft';

it.each([
  ['Christine', 'Christine'],
  ['Christabel', 'Christab...'],
  ['さくらちゃん🌸🌸', 'さくらちゃん🌸...'],
  ['さくらんちゃん🌸🌸', 'さくらんちゃん...'],
])('"%s" leaves room for the face as "%s"', (name, shown) => {
  expect(formatedHeaderBackTitle(name)).toBe(shown);
});
