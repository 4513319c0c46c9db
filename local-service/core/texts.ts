/**
 * Holds the sentences that members read, in English, Japanese and Indonesian, and picks among
 * them. Other code passes keys around, and the words are put in only once the language is known; a
 * Refusal in reply.ts carries such a key. The language can come from languageOf, which reads the
 * client's list of wishes and falls back to the country, and say then looks up the sentence. The
 * table is a constant checked by the compiler, so an entry that lacks one of the three languages
 * fails the type check, and nothing here changes between calls.
 */
export type Language = 'en' | 'ja' | 'id';

/** What the service says to members, in their language. */
const texts = {
  signInAgain: {
    en: 'Please sign in again.',
    ja: 'もう一度ログインしてください。',
    id: 'Silakan masuk lagi.',
  },
  banned: {
    en: 'This account was closed because it broke our rules.',
    ja: '利用規約違反のため、このアカウントは利用できません。',
    id: 'Akun ini ditutup karena melanggar aturan kami.',
  },
  wrongLogin: {
    en: 'The phone number, e-mail address or password is wrong.',
    ja: '電話番号・メールアドレスまたはパスワードが正しくありません。',
    id: 'Nomor telepon, email, atau kata sandi salah.',
  },
  noSuchMember: {
    en: 'There is no member with this phone number or e-mail address.',
    ja: 'この電話番号・メールアドレスの会員は見つかりません。',
    id: 'Tidak ada anggota dengan nomor telepon atau email ini.',
  },
  startOver: {
    en: 'The registration has expired. Please start again.',
    ja: '登録の有効期限が切れました。最初からやり直してください。',
    id: 'Pendaftaran sudah kedaluwarsa. Silakan mulai lagi.',
  },
  underAge: {
    en: 'You must be 18 or older to use this service.',
    ja: '18歳未満の方はご利用いただけません。',
    id: 'Kamu harus berusia 18 tahun atau lebih.',
  },
  missing: {
    en: 'Some information is missing.',
    ja: '入力されていない項目があります。',
    id: 'Ada informasi yang belum diisi.',
  },
  badPhone: {
    en: 'This is not a valid phone number.',
    ja: '電話番号が正しくありません。',
    id: 'Nomor telepon tidak valid.',
  },
  badEmail: {
    en: 'This is not a valid e-mail address.',
    ja: 'メールアドレスが正しくありません。',
    id: 'Alamat email tidak valid.',
  },
  badPassword: {
    en: 'The password needs at least 6 characters.',
    ja: 'パスワードは6文字以上で入力してください。',
    id: 'Kata sandi minimal 6 karakter.',
  },
  phoneTaken: {
    en: 'This phone number is already registered.',
    ja: 'この電話番号はすでに登録されています。',
    id: 'Nomor telepon ini sudah terdaftar.',
  },
  emailTaken: {
    en: 'This e-mail address is already registered.',
    ja: 'このメールアドレスはすでに登録されています。',
    id: 'Email ini sudah terdaftar.',
  },
  wrongCode: {
    en: 'The code is wrong. Please check it and try again.',
    ja: '認証コードが正しくありません。もう一度ご確認ください。',
    id: 'Kode salah. Periksa lagi lalu coba kembali.',
  },
  wrongCurrentPassword: {
    en: 'The current password is wrong.',
    ja: '現在のパスワードが正しくありません。',
    id: 'Kata sandi saat ini salah.',
  },
  codeSent: { en: 'We sent you a code.', ja: '認証コードを送信しました。', id: 'Kode sudah dikirim.' },
  welcome: { en: 'Welcome!', ja: 'ようこそ！', id: 'Selamat datang!' },
  saved: { en: 'Saved.', ja: '保存しました。', id: 'Tersimpan.' },
  notAPicture: {
    en: 'This file is not a picture. Please choose a JPEG, PNG or WebP picture.',
    ja: '画像ファイルではありません。JPEG・PNG・WebPの写真を選んでください。',
    id: 'Berkas ini bukan gambar. Pilih gambar JPEG, PNG, atau WebP.',
  },
  pictureTooLarge: {
    en: 'This picture is too large. Please choose one under 15 MB.',
    ja: '写真のサイズが大きすぎます。15MB未満の写真を選んでください。',
    id: 'Gambar terlalu besar. Pilih gambar di bawah 15 MB.',
  },
  inviteAccepted: {
    en: 'The invitation was accepted. You got 10 points.',
    ja: '招待コードを適用しました。10ポイントをプレゼント！',
    id: 'Undangan diterima. Kamu mendapat 10 poin.',
  },
  inviteUnknown: {
    en: 'This invitation code does not exist.',
    ja: 'この招待コードは存在しません。',
    id: 'Kode undangan ini tidak ada.',
  },
  inviteUsed: {
    en: 'You have already used an invitation code.',
    ja: '招待コードはすでに使用済みです。',
    id: 'Kamu sudah memakai kode undangan.',
  },
  noLikesLeft: {
    en: 'You have no likes left.',
    ja: 'いいね！の残り回数がありません。',
    id: 'Like kamu sudah habis.',
  },
  lackPoints: {
    en: 'You do not have enough points.',
    ja: 'ポイントが不足しています。',
    id: 'Poin kamu tidak cukup.',
  },
  alreadyLiked: {
    en: 'You have already liked this member.',
    ja: 'すでにいいね！を送っています。',
    id: 'Kamu sudah menyukai anggota ini.',
  },
  memberGone: {
    en: 'This member is no longer here.',
    ja: 'この会員は退会しました。',
    id: 'Anggota ini sudah tidak ada.',
  },
  blocked: {
    en: 'You cannot get in touch with this member.',
    ja: 'この会員には連絡できません。',
    id: 'Kamu tidak bisa menghubungi anggota ini.',
  },
  needsAgeCheck: {
    en: 'Please complete the age check first.',
    ja: '先に年齢確認を行ってください。',
    id: 'Selesaikan verifikasi usia dulu.',
  },
  rudeWords: {
    en: 'This message may hurt. Please read it once more.',
    ja: '不適切な言葉が含まれている可能性があります。',
    id: 'Pesan ini mungkin menyinggung. Coba baca lagi.',
  },
  moneyWords: {
    en: 'Never ask for money, and never send any.',
    ja: 'お金のやりとりに関する内容が含まれている可能性があります。',
    id: 'Jangan pernah meminta atau mengirim uang.',
  },
  lackCoins: {
    en: 'You do not have enough coins.',
    ja: 'コインが不足しています。',
    id: 'Koin kamu tidak cukup.',
  },
  tooManyFolders: {
    en: 'You can have up to four folders.',
    ja: 'フォルダは4つまで作成できます。',
    id: 'Maksimal empat folder.',
  },
  lastFolder: {
    en: 'Keep at least one folder.',
    ja: '最後のフォルダは削除できません。',
    id: 'Sisakan setidaknya satu folder.',
  },
  reported: {
    en: 'Thank you. We will look into it.',
    ja: 'ご報告ありがとうございます。内容を確認いたします。',
    id: 'Terima kasih. Kami akan memeriksanya.',
  },
  boostRuns: {
    en: 'A boost is still running.',
    ja: 'すでにブースト中です。',
    id: 'Boost masih berjalan.',
  },
  boostStarted: {
    en: 'Your boost has started.',
    ja: 'ブーストを開始しました。',
    id: 'Boost dimulai.',
  },
  notAMovie: {
    en: 'This file is not a movie. Please choose an MP4 or MOV file.',
    ja: '動画ファイルではありません。MP4・MOVの動画を選んでください。',
    id: 'Berkas ini bukan video. Pilih berkas MP4 atau MOV.',
  },
  movieTooLarge: {
    en: 'This movie is too large. Please choose a shorter one.',
    ja: '動画のサイズが大きすぎます。短い動画を選んでください。',
    id: 'Video terlalu besar. Pilih yang lebih pendek.',
  },
  dateIsPlanned: {
    en: 'You two have already planned a date.',
    ja: 'すでに日程を調整中です。',
    id: 'Kalian sudah merencanakan kencan.',
  },
  dateHasChanged: {
    en: 'This date has changed in the meantime.',
    ja: 'この日程は、すでに変更されています。',
    id: 'Rencana kencan ini sudah berubah.',
  },
  offerRuns: {
    en: 'Your offer is still running.',
    ja: 'すでに募集中です。',
    id: 'Ajakanmu masih tayang.',
  },
  offerEnded: {
    en: 'This offer has ended.',
    ja: 'この募集は終了しました。',
    id: 'Ajakan ini sudah berakhir.',
  },
  hasPost: {
    en: 'You already have a post. Edit it, or delete it first.',
    ja: 'すでに募集中の投稿があります。編集または削除してください。',
    id: 'Kamu sudah punya ajakan. Ubah atau hapus dulu.',
  },
  postIsGone: {
    en: 'This post is no longer there.',
    ja: 'この募集はすでに終了しています。',
    id: 'Ajakan ini sudah tidak ada.',
  },
  postDeleted: { en: 'Your post was deleted.', ja: '募集を削除しました。', id: 'Ajakanmu sudah dihapus.' },
  dayIsOver: {
    en: 'This day can no longer be chosen. Please choose another one.',
    ja: 'この日付は選択できません。別の日を選んでください。',
    id: 'Hari ini tidak bisa dipilih lagi. Pilih hari lain.',
  },
  needsPlan: {
    en: 'Your plan does not include this.',
    ja: 'ご利用中のプランではお使いいただけません。',
    id: 'Paketmu belum mencakup fitur ini.',
  },
  researchAccepted: {
    en: 'We will look into it and let you know.',
    ja: '調査を受け付けました。結果をお待ちください。',
    id: 'Permintaan diterima. Kami akan mengabarimu.',
  },
  notMatched: {
    en: 'You can write once you have matched.',
    ja: 'マッチングするとメッセージを送れます。',
    id: 'Kamu bisa berkirim pesan setelah saling suka.',
  },
  callsNotMatched: {
    en: 'You can call each other once you have matched.',
    ja: 'マッチングすると通話できます。',
    id: 'Kalian bisa menelepon setelah saling suka.',
  },
  takesNoCalls: {
    en: 'This member is not taking such calls right now.',
    ja: 'お相手は現在この通話を受け付けていません。',
    id: 'Anggota ini sedang tidak menerima panggilan seperti ini.',
  },
  isInCall: {
    en: 'This member is in another call. Please try again later.',
    ja: 'お相手は通話中です。しばらくしてからおかけ直しください。',
    id: 'Anggota ini sedang dalam panggilan lain. Coba lagi nanti.',
  },
  callIsOver: {
    en: 'This call has ended.',
    ja: 'この通話は終了しました。',
    id: 'Panggilan ini sudah berakhir.',
  },
  badBankAccount: {
    en: "Money can't be sent to this bank account. Please check it.",
    ja: 'この口座にはお振り込みできません。内容をご確認ください。',
    id: 'Uang tidak bisa dikirim ke rekening ini. Periksa lagi datanya.',
  },
  badTransferAmount: {
    en: "This amount can't be paid out.",
    ja: 'この金額は申請できません。',
    id: 'Jumlah ini tidak bisa dicairkan.',
  },
  liveIsOver: {
    en: 'This live has ended.',
    ja: 'このライブ配信は終了しました。',
    id: 'Siaran langsung ini sudah berakhir.',
  },
  onlyWomenCast: {
    en: 'Only women can go live.',
    ja: 'ライブ配信は女性会員のみご利用いただけます。',
    id: 'Hanya anggota perempuan yang bisa siaran langsung.',
  },
  onlyCaster: {
    en: 'Only the caster can do this.',
    ja: '配信者のみが行える操作です。',
    id: 'Hanya penyiar yang bisa melakukan ini.',
  },
  tryLater: {
    en: 'Something went wrong. Please try again later.',
    ja: 'エラーが発生しました。しばらくしてからもう一度お試しください。',
    id: 'Terjadi kesalahan. Silakan coba lagi nanti.',
  },
  noSuchCall: {
    en: 'The service has no such call.',
    ja: 'ページが見つかりません。',
    id: 'Halaman tidak ditemukan.',
  },
} as const satisfies Record<string, Record<Language, string>>;

/**
 * The keys are taken from the table itself, so a new entry can be used at once, and renaming or
 * removing one makes the type check fail wherever the old key is still written. This works because
 * the table is declared with "satisfies": an annotation as Record<string, ...> would widen the
 * keys to plain string, and a mistyped key such as "savd" would pass.
 */
export type TextKey = keyof typeof texts;

/**
 * Needs no fallback, since both arguments are closed unions and the table holds each pairing: 'id'
 * with 'saved' gives "Tersimpan." The texts have no placeholders, so numbers in them are fixed
 * words: inviteAccepted names 10 points, badPassword 6 characters and tooManyFolders four folders.
 * Whoever changes such a limit elsewhere has to change the sentence in all three languages too.
 */
export const say = (language: Language, key: TextKey): string => texts[key][language];

/** The first language of the client that the service speaks; else that of the country. */
export function languageOf(accepted: string, country: 'JP' | 'ID'): Language {
  // The position in the list decides: "fr-FR,fr;q=0.9,en;q=0.8" gives three parts, of which the
  // first two name no language of the table and the third returns 'en'. Lower-casing comes first
  // because the pattern below has only small letters; without it "JA" would not match. An empty
  // text splits into one empty part, matches nothing and reaches the fallback.
  for (const wish of accepted.toLowerCase().split(',')) {
    // Leading spaces are allowed because a list may have a blank after each comma, as in "fr, en".
    // The word boundary ends the match after two letters: "en-us" and "id;q=0.7" match, while
    // "eng" doesn't. The caret ties the match to the start of the wish, so "zh-id" isn't read as
    // 'id'.
    const found = /^\s*(en|ja|id)\b/.exec(wish)?.[1];
    // The cast holds because the group can only have caught en, ja or id, the members of Language.
    // A language added to that type has to be added to the pattern as well: the compiler doesn't
    // notice when it is missing there, and clients asking for it would get a later wish or the
    // country's language.
    if (found !== undefined) return found as Language;
  }
  // Reached when no wish matched, as with "fr,de". JP then gives Japanese and ID Indonesian, so
  // English goes only to clients that name it. The test names JP alone, and its other branch
  // stands for ID because the type allows just these two; a third country added to the type would
  // get Indonesian without a complaint from the compiler.
  return country === 'JP' ? 'ja' : 'id';
}
