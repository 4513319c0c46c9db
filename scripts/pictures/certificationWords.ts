import type { Point } from './poster.ts';

/** What the age check's pictures say. */
export interface AgeWords {
  card: { name: string; birthday: string; issuer: string };
  hero: readonly [title: string, caption: string];
  why: readonly [title: string, rows: readonly Point[]];
  documents: readonly [title: string, names: readonly string[]];
  steps: readonly [title: string, rows: readonly Point[]];
  photo: readonly [title: string, good: string, cut: string, blurred: string, reflecting: string];
  parts: readonly [title: string, caption: string];
  end: readonly [title: string, caption: string];
}

export const ageJapanese: AgeWords = {
  card: { name: '本人確認書類', birthday: '生年月日 1995年4月24日', issuer: '発行元 〇〇市長' },
  hero: ['年齢確認', 'みなさんに安心して出会っていただくために'],
  why: [
    'なぜ必要なの？',
    [
      {
        icon: 'shield-check',
        title: '18歳以上の方だけのサービスです',
        caption: '全員に年齢確認をお願いしています',
      },
      {
        icon: 'user-round-check',
        title: 'スタッフが確認します',
        caption: '書類は一つひとつ目で見て確かめます',
      },
      { icon: 'eye-off', title: 'お相手には見えません', caption: '送った書類はほかの会員に表示されません' },
    ],
  ],
  documents: [
    '使える書類',
    [
      'マイナンバーカード',
      '運転免許証',
      '在留カード',
      '特別永住者証明書',
      'パスポート',
      '健康保険証',
      '住民基本台帳カード',
    ],
  ],
  steps: [
    'かんたん4ステップ',
    [
      { icon: 'id-card', title: '書類をえらぶ', caption: 'お手元にある書類を1つ' },
      { icon: 'camera', title: '枠に合わせて撮影', caption: '書類全体が入るように' },
      { icon: 'check', title: '写真を確かめる', caption: '文字が読めれば大丈夫です' },
      { icon: 'send', title: '送信する', caption: '確認が終わるまで少しお待ちください' },
    ],
  ],
  photo: [
    'きれいに撮るコツ',
    '明るい場所で、書類全体をはっきりと',
    'はみ出している',
    'ぼやけている',
    '光が反射している',
  ],
  parts: ['ここが見えるように', '書類の名称・生年月日・発行元が\nはっきり読めることをご確認ください'],
  end: ['さっそく始めましょう', '生年月日を確かめて、書類を送信してください'],
};

export const ageEnglish: AgeWords = {
  card: { name: 'Identity document', birthday: 'Born 24 April 1995', issuer: 'Issued by the City Office' },
  hero: ['Age check', 'So that everybody can meet with peace of mind'],
  why: [
    'Why do we ask?',
    [
      {
        icon: 'shield-check',
        title: 'This service is for adults',
        caption: 'Every member has to be 18 or older',
      },
      {
        icon: 'user-round-check',
        title: 'Our staff look at it',
        caption: 'Each document is checked by a person',
      },
      { icon: 'eye-off', title: 'Nobody else sees it', caption: 'Other members never see your document' },
    ],
  ],
  documents: [
    'Documents you can use',
    [
      'Individual Number card',
      "Driver's licence",
      'Residence card',
      'Special permanent resident certificate',
      'Passport',
      'Health insurance card',
      'Basic Resident Register card',
    ],
  ],
  steps: [
    'Four easy steps',
    [
      { icon: 'id-card', title: 'Choose a document', caption: 'Any one from the list' },
      { icon: 'camera', title: 'Photograph it in the frame', caption: 'All of it should be visible' },
      { icon: 'check', title: 'Check the photo', caption: 'The text should be easy to read' },
      { icon: 'send', title: 'Send it', caption: 'Please wait a little for our answer' },
    ],
  ],
  photo: [
    'How to take a good photo',
    'In good light, the whole document, sharp',
    'Cut off',
    'Blurred',
    'Reflecting',
  ],
  parts: ['These must be readable', 'The name of the document, your date of birth\nand who issued it'],
  end: ["Let's start", 'Check your date of birth, then send your document'],
};

/** What the identity check's pictures say. */
export interface SelfWords {
  hero: readonly [title: string, caption: string];
  rows: readonly Point[];
  how: readonly [title: string, rows: readonly Point[]];
}

export const selfJapanese: SelfWords = {
  hero: ['本人確認', '「本当の自分」であることの証明です'],
  rows: [
    { icon: 'badge-check', title: '信頼が伝わります', caption: '確認済みの方は安心してもらえます' },
    { icon: 'eye-off', title: '書類は公開されません', caption: '確認のためだけに使います' },
    { icon: 'user-round-check', title: 'スタッフが確認します', caption: '結果はこの画面で分かります' },
  ],
  how: [
    '確認のながれ',
    [
      { icon: 'id-card', title: '案内にそって入力・撮影' },
      { icon: 'send', title: '内容を確かめて送信' },
      { icon: 'clock', title: '結果を待つ' },
    ],
  ],
};
export const selfEnglish: SelfWords = {
  hero: ['Identity check', 'Show that you are really you'],
  rows: [
    { icon: 'badge-check', title: 'People trust you more', caption: 'They know that you have been checked' },
    { icon: 'eye-off', title: 'Your documents stay private', caption: 'We only use them for this check' },
    { icon: 'user-round-check', title: 'Our staff look at it', caption: 'You will see the result here' },
  ],
  how: [
    'How it works',
    [
      { icon: 'id-card', title: 'Follow the steps on the screen' },
      { icon: 'send', title: 'Check everything and send it' },
      { icon: 'clock', title: 'Wait for the result' },
    ],
  ],
};
export const selfIndonesian: SelfWords = {
  hero: ['Verifikasi identitas', 'Tunjukkan bahwa ini benar-benar Anda'],
  rows: [
    { icon: 'badge-check', title: 'Lebih dipercaya', caption: 'Anggota lain tahu Anda sudah diverifikasi' },
    { icon: 'eye-off', title: 'Dokumen Anda tetap pribadi', caption: 'Hanya dipakai untuk verifikasi ini' },
    { icon: 'user-round-check', title: 'Diperiksa oleh staf kami', caption: 'Hasilnya muncul di layar ini' },
  ],
  how: [
    'Caranya',
    [
      { icon: 'id-card', title: 'Ikuti langkah di layar' },
      { icon: 'send', title: 'Periksa lalu kirim' },
      { icon: 'clock', title: 'Tunggu hasilnya' },
    ],
  ],
};
