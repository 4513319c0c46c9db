/*
 * Holds the example texts that members are offered for their profile, as plain data without logic.
 * Two tables of the same shape carry them: one-line tweets, five for each country and sex, and
 * longer introductions, three for each. The template calls pick a list by the member's country and
 * then sex, and wrap each string in an object. They keep the order of the list, so reordering
 * entries here reorders what clients receive. A \n inside an introduction is a line break that
 * belongs to the text.
 */
import type { Country } from '../../masters/index.ts';
import type { Sex } from '../../members/types.ts';

/**
 * Record demands an entry for each country and each sex: one added to those types fails to compile
 * here until it has texts, which is why callers can index without a fallback. The length of a list
 * isn't checked, so an empty one would compile and lead to an empty reply. The language of the
 * texts follows the member's country, not the language of the request.
 */
type Examples = Record<Country, Record<Sex, string[]>>;

/** Short lines that a new member can take over or change. */
export const exampleTweets: Examples = {
  JP: {
    female: [
      'おいしいパン屋さん巡りが好きです',
      '週末にお茶できる方いませんか？',
      '最近カメラを始めました',
      '仕事終わりの映画にはまってます',
      'まずは気軽にお話ししましょう',
    ],
    male: [
      '週末はたいてい山か温泉にいます',
      'おいしいコーヒー屋さん探し中です',
      '料理の練習、がんばってます',
      '平日の夜にごはん行ける方ぜひ',
      '犬が好きな方と話したいです',
    ],
  },
  ID: {
    female: [
      'Lagi suka baking di akhir pekan',
      'Ada rekomendasi kafe yang tenang?',
      'Baru mulai belajar fotografi',
      'Suka nonton film habis kerja',
      'Yuk, ngobrol santai dulu',
    ],
    male: [
      'Minggu pagi biasanya sepedaan',
      'Cari teman ngopi sore',
      'Lagi belajar masak rendang',
      'Suka naik gunung dan kopi hitam',
      'Penyayang kucing, salam kenal',
    ],
  },
};

/** Whole introductions that show what one can write about. */
export const exampleIntroductions: Examples = {
  JP: {
    female: [
      'はじめまして、プロフィールを見ていただきありがとうございます。\n都内で事務の仕事をしています。休日はカフェでのんびりしたり、友人と美術館に行ったりしています。\n一緒にいて笑いのたえない関係が理想です。よろしくお願いします。',
      'はじめまして。\n食べることと旅行が大好きで、次はどこへ行こうかといつも考えています。お料理は和食が得意です。\nまずはメッセージからゆっくり仲良くなれたらうれしいです。',
      'こんにちは！\n友達からは「話しやすい」とよく言われます。週末は映画か散歩、ときどきヨガをしています。\nお互いを大切にできる方と出会えたらと思っています。',
    ],
    male: [
      'はじめまして、プロフィールを見ていただきありがとうございます。\nIT関係の仕事をしています。休みの日はジムに行くか、車で少し遠くまでごはんを食べに行きます。\n落ち着いて何でも話せる関係が理想です。よろしくお願いします。',
      'はじめまして。\nキャンプと料理が趣味で、焚き火の前でのんびりするのが好きです。聞き役になることが多いです。\nまずは気軽にメッセージできたらうれしいです。',
      'こんにちは！\n仕事は営業で、人と話すのが好きです。最近は写真を撮りながらの街歩きにはまっています。\nおいしいものを一緒に楽しめる方、ぜひお話ししましょう。',
    ],
  },
  ID: {
    female: [
      'Halo, terima kasih sudah mampir ke profilku.\nAku bekerja di kantor di Jakarta. Akhir pekan biasanya ke kafe atau ke museum bersama teman.\nAku mencari seseorang yang enak diajak ngobrol dan bisa saling mendukung.',
      'Hai! Aku suka makan dan jalan-jalan, jadi selalu punya rencana liburan berikutnya.\nDi rumah aku senang memasak masakan ibu.\nKita kenalan pelan-pelan lewat pesan dulu, ya.',
      'Salam kenal!\nTeman-teman bilang aku pendengar yang baik. Waktu luang kuisi dengan film, yoga, dan kucingku.\nSemoga bertemu orang yang tulus di sini.',
    ],
    male: [
      'Halo, terima kasih sudah membaca profil saya.\nSaya bekerja di bidang IT. Kalau libur, saya olahraga atau menyetir agak jauh demi makanan enak.\nSaya mencari hubungan yang tenang dan terbuka.',
      'Hai! Hobi saya berkemah dan memasak. Duduk di depan api unggun adalah cara terbaik menutup hari.\nSaya lebih sering mendengarkan daripada bicara.\nYuk, mulai dari obrolan santai.',
      'Salam kenal!\nSaya bekerja di bagian penjualan dan senang bertemu orang. Belakangan ini suka memotret sudut kota.\nKalau kamu suka kuliner, pasti kita nyambung.',
    ],
  },
};
