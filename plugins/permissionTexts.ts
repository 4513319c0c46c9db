/** What the phone tells a member when it asks for a permission, in each language of the client. */
export const permissionTexts = {
  NSCameraUsageDescription: {
    en: 'Take photos for your profile, your messages and your identity check, and be seen in video calls and live streams.',
    ja: 'プロフィールやメッセージの写真、本人確認書類の撮影、ビデオ通話とライブ配信に使用します。',
    id: 'Untuk mengambil foto profil, foto pesan, dan foto verifikasi identitas Anda, serta untuk panggilan video dan siaran langsung.',
  },
  NSPhotoLibraryUsageDescription: {
    en: 'Choose photos for your profile, your messages and your identity check.',
    ja: 'プロフィールやメッセージ、本人確認に使う写真を選ぶために使用します。',
    id: 'Untuk memilih foto profil, foto pesan, dan foto verifikasi identitas Anda.',
  },
  NSPhotoLibraryAddUsageDescription: {
    en: 'Save pictures from Quorel to your photos when you ask for it.',
    ja: 'あなたが保存を選んだ画像を写真に追加するために使用します。',
    id: 'Untuk menyimpan gambar dari Quorel ke foto Anda saat Anda memintanya.',
  },
  NSMicrophoneUsageDescription: {
    en: 'Let others hear you in voice calls, video calls and live streams.',
    ja: '音声通話、ビデオ通話、ライブ配信であなたの声を届けるために使用します。',
    id: 'Agar suara Anda terdengar dalam panggilan suara, panggilan video, dan siaran langsung.',
  },
  NSContactsUsageDescription: {
    en: 'Block the phone numbers in your contacts, so that people you know and you do not see each other here.',
    ja: '連絡先の電話番号をブロックし、知り合いとお互いに表示されないようにするために使用します。',
    id: 'Untuk memblokir nomor di kontak Anda, sehingga Anda dan kenalan Anda tidak saling melihat di sini.',
  },
  NSFaceIDUsageDescription: {
    en: 'Unlock Quorel with your face instead of your passcode.',
    ja: 'パスコードの代わりにFace IDでロックを解除するために使用します。',
    id: 'Untuk membuka kunci Quorel dengan wajah Anda sebagai pengganti kode sandi.',
  },
  NSUserTrackingUsageDescription: {
    en: 'Show you fewer adverts that have nothing to do with you, and learn which of ours work.',
    ja: 'あなたに合った広告の表示と、広告の効果測定のために使用します。',
    id: 'Untuk menampilkan iklan yang lebih sesuai bagi Anda dan mengukur efektivitas iklan kami.',
  },
} as const;

/**
 * These codes are the keys that each entry above has to carry: `texts[language]` below compiles
 * only while every permission has a text for each of them, so a fourth code needs its texts first.
 * 'id' stands for Indonesian, not for an identifier. For 'ja', `permissionTextsIn` turns the seven
 * entries into a flat record with one Japanese string for each iOS key. `scripts/bundle.ts` reads
 * the same table and looks for the English texts in Info.plist and for the other two in the
 * InfoPlist.strings of their languages, so a new permission is checked there without further work.
 */
export type Language = 'en' | 'ja' | 'id';

/** The texts of one language under the keys that iOS knows them by. */
export const permissionTextsIn = (language: Language): Record<string, string> =>
  Object.fromEntries(Object.entries(permissionTexts).map(([key, texts]) => [key, texts[language]]));
