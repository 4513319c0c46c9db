import type { Language } from '../core/texts.ts';

type Texts = Record<Language, string>;

/** What the service lets its members know. A notice is named by its number together with its kind. */
export interface Notice {
  id: number;
  kind: 'common' | 'user';
  title: Texts;
  body: Texts;
  isUrgent: boolean;
  /** Null for "when the member joined". */
  at: string | null;
}

const welcome: Notice = {
  id: 1,
  kind: 'common',
  title: { en: 'Welcome to Quorel', ja: 'Quorelへようこそ', id: 'Selamat datang di Quorel' },
  body: {
    en: 'We are glad that you are here.\n\nA photo in which you smile and a few lines about you bring most likes. How to stay safe: https://example.com/safety',
    ja: 'ご登録ありがとうございます。\n\n笑顔の写真とひとこと自己紹介で「いいね！」がぐっと増えます。安全にご利用いただくために: https://example.com/safety',
    id: 'Kami senang kamu ada di sini.\n\nFoto tersenyum dan sedikit cerita tentangmu paling banyak disukai. Tips aman: https://example.com/safety',
  },
  isUrgent: false,
  at: null,
};

export class Bulletin {
  /** Newest last. */
  readonly #notices: Notice[] = [welcome];
  /** Who has read what; the welcome is old news to everybody unless a situation says otherwise. */
  readonly #read = new Set<string>();
  readonly #settled = new Set<string>();
  isWelcomeRead = true;

  add(notice: Omit<Notice, 'id'>): void {
    this.#notices.push({ ...notice, id: this.#notices.length + 1 });
  }

  all(): Notice[] {
    return this.#notices.toReversed();
  }

  find(id: number, kind: string | undefined): Notice | undefined {
    return this.#notices.find((notice) => notice.id === id && (!kind || notice.kind === kind));
  }

  isRead(notice: Notice, reader: number): boolean {
    return (notice === welcome && this.isWelcomeRead) || this.#read.has(`${reader} ${notice.id}`);
  }

  read(notice: Notice, reader: number): void {
    this.#read.add(`${reader} ${notice.id}`);
  }

  /** Urgent notices that were not yet shown to the member over the other screens. */
  urgent(reader: number): Notice[] {
    return this.all().filter(({ id, isUrgent }) => isUrgent && !this.#settled.has(`${reader} ${id}`));
  }

  /** The urgent notices of a kind, up to the given one, were shown. */
  settle(reader: number, kind: Notice['kind'], last: number): void {
    for (const notice of this.#notices) {
      if (notice.kind === kind && notice.id <= last) this.#settled.add(`${reader} ${notice.id}`);
    }
  }
}
