/*
 * Lets a member rate a date with another member through fixed questions. Reading merges the
 * questions with the answer ids stored for this pair and marks those as selected; saving replaces
 * the stored ids. Both sides share `world.feedback`, under the key "reader>other", which the list
 * of appointments also looks up to tell whether a date has been reviewed.
 */
import { memberCall } from '../../core/call.ts';
import { done, ok } from '../../core/reply.ts';
import { say } from '../../core/texts.ts';
import type { Language } from '../../core/texts.ts';
import { target } from '../target.ts';

type Texts = Record<Language, string>;

const questions: { title: Texts; required: boolean; answers: Texts[] }[] = [
  {
    title: { en: 'How was the date?', ja: 'デートはいかがでしたか？', id: 'Bagaimana kencannya?' },
    required: true,
    answers: [
      { en: 'Lovely', ja: 'とても楽しかった', id: 'Menyenangkan' },
      { en: 'All right', ja: 'まあまあ', id: 'Biasa saja' },
      { en: 'Not for me', ja: '合わなかった', id: 'Kurang cocok' },
    ],
  },
  {
    title: {
      en: 'Was it the person in the photos?',
      ja: '写真どおりの方でしたか？',
      id: 'Sesuai dengan fotonya?',
    },
    required: true,
    answers: [
      { en: 'Yes', ja: 'はい', id: 'Ya' },
      { en: 'Not quite', ja: '少し違った', id: 'Agak berbeda' },
    ],
  },
  {
    title: { en: 'Would you meet again?', ja: 'また会いたいですか？', id: 'Mau bertemu lagi?' },
    required: false,
    answers: [
      { en: 'Yes', ja: 'はい', id: 'Ya' },
      { en: 'No', ja: 'いいえ', id: 'Tidak' },
    ],
  },
];

const path = '/v1/users/feedback';

const readQuestions = memberCall('GET', path, 'query', (request) => {
  const { me, world, query, language } = request;
  const chosen = world.feedback.get(`${me.id}>${target(request, query.number('target_user_id')).id}`) ?? [];
  return ok({
    result: true,
    message: '',
    contents: questions.map(({ title, required, answers }, question) => ({
      title: title[language],
      required,
      contents: answers.map((answer, index) => {
        // The id comes from the position: the third answer of the first question is 13, the second
        // of the third is 32. Moving a question or an answer changes what stored ids mean, and an
        // eleventh answer would collide with the next question.
        const id = (question + 1) * 10 + index + 1;
        return { id, title: answer[language], selected: chosen.includes(id) };
      }),
    })),
  });
});

const saveAnswers = memberCall('POST', path, 'body', (request) => {
  const { me, world, body, language } = request;
  const about = target(request, body.number('target_user_id')).id;
  // Stored as a whole, so an answer that is not sent again is no longer selected.
  world.feedback.set(`${me.id}>${about}`, body.ids('feedback_content_ids'));
  return done(say(language, 'saved'));
});

export const feedbackCalls = [readQuestions, saveAnswers];
