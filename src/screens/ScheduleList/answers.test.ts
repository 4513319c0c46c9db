/*
 * Checks how earlier answers are taken over, when a set of answers is complete and which ids are
 * sent. The cases rest on how a Map behaves: a title keeps the place at which it was first set,
 * even if its value changes later.
 */
import { answersBefore, chosenIds, isComplete, type Answers } from './answers';

/**
 * An id above 50 counts as chosen before. So 10, 51, 52 makes a question with two earlier answers,
 * of which answersBefore takes the first, 51.
 */
const question = (title: string, required: boolean, ...ids: number[]) => ({
  title,
  required,
  contents: ids.map((id) => ({ id, title: `${id}`, selected: id > 50 })),
});
const answer = (answers: Answers, title: string, id: number) => new Map(answers).set(title, id);

// A plain object would put the keys 1 and 2 in ascending order; the Map keeps 2 first. The
// unanswered question holds its place with undefined, which is why 20 lands between 51 and 61.
it('sends what was chosen before in the order of the questions, and afterwards as it was answered', () => {
  const contents = [
    question('2', true, 10, 51, 52),
    question('Nice?', false, 20),
    question('1', false, 30, 61),
  ];
  const before = answersBefore(contents);
  expect(chosenIds(before)).toEqual([51, 61]);
  expect(chosenIds(answer(before, 'Nice?', 20))).toEqual([51, 20, 61]);
  // Starting from an empty map, the order of answering decides: 30 comes before 10.
  expect(chosenIds(answer(answer(new Map(), '1', 30), '2', 10))).toEqual([30, 10]);
});

it('waits for the answers that are required, and for no others', () => {
  const contents = [question('Must', true, 0, 11), question('May', false, 20)];
  const none = answersBefore(contents);
  expect(isComplete(contents, none)).toBe(false);
  expect(isComplete(contents, answer(none, 'Must', 11))).toBe(true);
  // No answer has this number.
  expect(isComplete(contents, answer(none, 'Must', 0))).toBe(false);
  expect(isComplete([], new Map())).toBe(true);
});

// Both questions share one entry in the map, so the answer 21 satisfies the two of them and is
// sent once.
it('takes questions of the same title for one', () => {
  const contents = [question('Same', true, 11), question('Same', true, 21)];
  const answers = answer(answersBefore(contents), 'Same', 21);
  expect([isComplete(contents, answers), chosenIds(answers)]).toEqual([true, [21]]);
});
