/*
 * Holds the words for two sets of pictures, the age check's and the identity check's, as plain
 * data in Japanese, English, Indonesian and Portuguese. Each language is one constant of the set's
 * interface, so a missing part fails the type check. Strings in a tuple are told apart by
 * position, and the lists of rows and names have no fixed length: swapped strings or a dropped row
 * still compile. A change in one language therefore has to be carried to the other three by hand.
 */
import type { Point } from './poster.ts';

/** What the age check's pictures say. */
export interface AgeWords {
  /**
   * The three lines on the card are the ones that `parts` asks to be readable: what the document
   * is, the date of birth and who issued it. Change both together.
   */
  card: { name: string; birthday: string; issuer: string };
  hero: readonly [title: string, caption: string];
  /**
   * Three rows in each language, with the same icons in the same order: who may join, who checks,
   * who can see.
   */
  why: readonly [title: string, rows: readonly Point[]];
  /**
   * The seven names stand in the same order in each language, so the third is the residence card
   * in all four.
   */
  documents: readonly [title: string, names: readonly string[]];
  /**
   * Each title says that there are four steps, and nothing ties that to the rows: a fifth row
   * needs a new title in each language.
   */
  steps: readonly [title: string, rows: readonly Point[]];
  /**
   * `good` describes the photo that is wanted, and the last three name what can be wrong with one.
   * All five are plain strings, so only their order tells them apart.
   */
  photo: readonly [title: string, good: string, cut: string, blurred: string, reflecting: string];
  /**
   * Each caption carries its own line break, placed where the sentence of that language can be
   * divided: a new wording needs a new break.
   */
  parts: readonly [title: string, caption: string];
  end: readonly [title: string, caption: string];
}

/**
 * The circles in the issuer stand where a city's name would be. The date is 24 April 1995 in all
 * four languages, each written in its own way.
 */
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

/**
 * The age limit is in the caption of the first reason here, while the other languages have it in
 * the title, so a changed limit has to be looked for in both places.
 */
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

/**
 * `SIM` is the Indonesian name for a driver's licence and matches the second name of the other
 * lists. The reader is addressed informally, with `kamu` or the ending `-mu`, here and in the
 * identity check.
 */
export const ageIndonesian: AgeWords = {
  card: { name: 'Dokumen identitas', birthday: 'Lahir 24 April 1995', issuer: 'Diterbitkan oleh Wali Kota' },
  hero: ['Verifikasi usia', 'Supaya semua bisa berkenalan dengan tenang'],
  why: [
    'Kenapa perlu?',
    [
      {
        icon: 'shield-check',
        title: 'Khusus usia 18 tahun ke atas',
        caption: 'Semua anggota perlu diverifikasi',
      },
      {
        icon: 'user-round-check',
        title: 'Diperiksa staf kami',
        caption: 'Setiap dokumen dilihat satu per satu',
      },
      { icon: 'eye-off', title: 'Orang lain tidak melihatnya', caption: 'Dokumenmu tidak ditampilkan' },
    ],
  ],
  documents: [
    'Dokumen yang bisa dipakai',
    [
      'Kartu My Number',
      'SIM',
      'Kartu izin tinggal',
      'Sertifikat penduduk tetap khusus',
      'Paspor',
      'Kartu asuransi kesehatan',
      'Kartu registrasi penduduk',
    ],
  ],
  steps: [
    'Empat langkah mudah',
    [
      { icon: 'id-card', title: 'Pilih dokumen', caption: 'Cukup satu dari daftar ini' },
      { icon: 'camera', title: 'Foto di dalam bingkai', caption: 'Seluruh dokumen harus terlihat' },
      { icon: 'check', title: 'Periksa fotonya', caption: 'Tulisannya harus mudah dibaca' },
      { icon: 'send', title: 'Kirim', caption: 'Tunggu hasilnya sebentar, ya' },
    ],
  ],
  photo: ['Tips foto yang bagus', 'Cahaya terang, dokumen utuh dan tajam', 'Terpotong', 'Buram', 'Memantul'],
  parts: ['Bagian ini harus terbaca', 'Nama dokumen, tanggal lahir,\ndan penerbitnya'],
  end: ['Ayo mulai', 'Periksa tanggal lahirmu, lalu kirim dokumenmu'],
};

/**
 * The date is written day first, 24/04/1995. `Cortada` and `Desfocada` are feminine because they
 * describe `a foto`: a noun of the other gender would change them.
 */
export const agePortuguese: AgeWords = {
  card: { name: 'Documento', birthday: 'Nascimento: 24/04/1995', issuer: 'Emitido pela prefeitura' },
  hero: ['Verificação de idade', 'Para que todos se conheçam com tranquilidade'],
  why: [
    'Por que pedimos?',
    [
      { icon: 'shield-check', title: 'Só para maiores de 18 anos', caption: 'Pedimos a verificação a todos' },
      {
        icon: 'user-round-check',
        title: 'Nossa equipe confere',
        caption: 'Cada documento é visto por uma pessoa',
      },
      { icon: 'eye-off', title: 'Ninguém mais vê', caption: 'Seu documento não aparece para os outros' },
    ],
  ],
  documents: [
    'Documentos aceitos',
    [
      'Cartão My Number',
      'Carteira de motorista',
      'Cartão de residência',
      'Certificado de residente permanente especial',
      'Passaporte',
      'Cartão do seguro de saúde',
      'Cartão de registro de residentes',
    ],
  ],
  steps: [
    'Quatro passos fáceis',
    [
      { icon: 'id-card', title: 'Escolha um documento', caption: 'Basta um da lista' },
      { icon: 'camera', title: 'Fotografe na moldura', caption: 'O documento inteiro deve aparecer' },
      { icon: 'check', title: 'Confira a foto', caption: 'O texto deve estar fácil de ler' },
      { icon: 'send', title: 'Envie', caption: 'Aguarde um pouco pela resposta' },
    ],
  ],
  photo: [
    'Como tirar uma boa foto',
    'Com boa luz, o documento inteiro e nítido',
    'Cortada',
    'Desfocada',
    'Com reflexo',
  ],
  parts: ['Isto precisa estar legível', 'O nome do documento, a data de nascimento\ne quem o emitiu'],
  end: ['Vamos começar', 'Confira sua data de nascimento e envie o documento'],
};

/** What the identity check's pictures say. */
export interface SelfWords {
  hero: readonly [title: string, caption: string];
  /**
   * A bare list, without the title that `why` has in `AgeWords`. Its three icons come in the same
   * order in each language, with the one for privacy in the middle instead of last.
   */
  rows: readonly Point[];
  /**
   * None of these rows has a caption, which `Point` allows: each step is a title alone. The three
   * run from filling in to sending to waiting.
   */
  how: readonly [title: string, rows: readonly Point[]];
}

/**
 * The second row promises that documents are used for the check only, and each language repeats
 * it: a meaning changed here has to be changed in the others as well.
 */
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
/**
 * The last row says that the result is seen "here", so the words hold only while the picture is
 * shown on the screen that also tells the result.
 */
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
/**
 * The second step puts checking and sending into one title, as in the other languages, where the
 * age check's `steps` give each a row of its own.
 */
export const selfIndonesian: SelfWords = {
  hero: ['Verifikasi identitas', 'Tunjukkan bahwa ini benar-benar kamu'],
  rows: [
    { icon: 'badge-check', title: 'Lebih dipercaya', caption: 'Anggota lain tahu kamu sudah diverifikasi' },
    { icon: 'eye-off', title: 'Dokumenmu tetap pribadi', caption: 'Hanya dipakai untuk verifikasi ini' },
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
/**
 * The subject of `Só servem` is the plural `documentos` in the title of its row, so title and
 * caption have to change together.
 */
export const selfPortuguese: SelfWords = {
  hero: ['Verificação de identidade', 'Mostre que você é você'],
  rows: [
    { icon: 'badge-check', title: 'Mais confiança', caption: 'Os outros sabem que você foi verificado' },
    { icon: 'eye-off', title: 'Seus documentos são privados', caption: 'Só servem para esta verificação' },
    { icon: 'user-round-check', title: 'Nossa equipe confere', caption: 'O resultado aparece aqui' },
  ],
  how: [
    'Como funciona',
    [
      { icon: 'id-card', title: 'Siga os passos na tela' },
      { icon: 'send', title: 'Confira tudo e envie' },
      { icon: 'clock', title: 'Aguarde o resultado' },
    ],
  ],
};
