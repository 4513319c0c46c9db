/*
 * Offers the reasons for reporting a member and takes the reports. The reasons form a tree:
 * readCategories sends it in the member's language through tree, and report accepts just the ids
 * that leaves finds at its ends. An accepted report is added to world.reports.
 */
import { memberCall } from '../../core/call.ts';
import { created, done, errorCode, ok, Refusal } from '../../core/reply.ts';
import { say } from '../../core/texts.ts';
import type { Language } from '../../core/texts.ts';
import { target } from '../target.ts';

interface Category {
  id: number;
  name: Record<Language, string>;
  takesPhotos?: boolean;
  /**
   * Left out for a category that can be chosen itself. An empty list would not do, as leaves would
   * descend into it and find nothing.
   */
  children?: Category[];
}

/**
 * A report stores nothing of its category but the id, so ids must be unique across all levels.
 */
const categories: Category[] = [
  {
    id: 1,
    name: { en: 'Profile', ja: 'プロフィール', id: 'Profil' },
    children: [
      {
        id: 11,
        name: { en: 'Somebody else’s photo', ja: '他人の写真', id: 'Foto orang lain' },
        takesPhotos: true,
      },
      { id: 12, name: { en: 'False age or job', ja: '年齢・職業の詐称', id: 'Usia atau pekerjaan palsu' } },
      {
        id: 13,
        name: { en: 'Offensive content', ja: '不適切な内容', id: 'Isi tidak pantas' },
        takesPhotos: true,
      },
    ],
  },
  {
    id: 2,
    name: { en: 'Messages', ja: 'メッセージ', id: 'Pesan' },
    children: [
      { id: 21, name: { en: 'Insults', ja: '暴言・誹謗中傷', id: 'Penghinaan' }, takesPhotos: true },
      {
        id: 22,
        name: { en: 'Money', ja: 'お金に関すること', id: 'Uang' },
        children: [
          { id: 221, name: { en: 'Asked for money', ja: '金銭の要求', id: 'Minta uang' }, takesPhotos: true },
          {
            id: 222,
            name: { en: 'Offered an investment', ja: '投資の勧誘', id: 'Tawaran investasi' },
            takesPhotos: true,
          },
        ],
      },
      {
        id: 23,
        name: { en: 'Led to other sites', ja: '外部サイトへの誘導', id: 'Diarahkan ke situs lain' },
        takesPhotos: true,
      },
    ],
  },
  { id: 3, name: { en: 'On a date', ja: 'デート中の出来事', id: 'Saat kencan' } },
  { id: 4, name: { en: 'Something else', ja: 'その他', id: 'Lainnya' }, takesPhotos: true },
];

interface CategoryNode {
  id: number;
  name: string;
  sort_order: number;
  optional_image_attachment: boolean;
  children: CategoryNode[];
}

/**
 * Works down level by level, and sort_order starts at 1 again in each list. A category without
 * children gets an empty list, which ends the recursion.
 */
const tree = (list: Category[], language: Language): CategoryNode[] =>
  list.map(({ id, name, takesPhotos = false, children = [] }, index) => ({
    id,
    name: name[language],
    sort_order: index + 1,
    optional_image_attachment: takesPhotos,
    children: tree(children, language),
  }));

/**
 * Collects the ids that have no children below them. Category 2 yields 21, 221, 222 and 23, but
 * neither 2 nor 22.
 */
const leaves = (list: Category[]): number[] =>
  list.flatMap(({ id, children }) => (children ? leaves(children) : [id]));

const readCategories = memberCall('GET', '/v2/users/violations', 'query', ({ language }) =>
  ok({ result: true, message: '', contents: tree(categories, language) }),
);

const report = memberCall('POST', '/v3/users/violations', 'body', (request) => {
  const { me, world, body, language } = request;
  const about = target(request, body.number('target_user_id')).id;
  const category = body.number('violation_category_group_id') ?? 0;
  // A group such as 22 is refused, as the choice has to go down to 221 or 222. A missing category
  // counts as 0, which is no id in the tree.
  if (!leaves(categories).includes(category)) throw new Refusal('missing', errorCode.lackRequestParam);
  // The value may be a list or a single item: a list of three counts as 3, one item as 1, nothing
  // as 0. Only this count enters the report, not the images.
  const images = body.values['images'];
  world.reports.push({
    from: me.id,
    about,
    category,
    reason: body.text('reason'),
    photos: Array.isArray(images) ? images.length : images ? 1 : 0,
  });
  return created({ result: true, message: '', response: say(language, 'reported') });
});

const screenshot = memberCall('POST', '/v1/users/logs/screenshot', 'body', () => done());

export const reportCalls = [readCategories, report, screenshot];
