/*
 * Takes two freshly registered members through the steps of their profile, then compares what the
 * service holds with what they entered. The registration helper has to run first, and the screens
 * follow in a fixed order, from the picture over body, types and work to the texts. The stored
 * facts are looked up by the member id on a recorded call, so they can be read after that call at
 * the earliest. The first journey puts faults and restarts in the way; the second leaves out the
 * picture and the dream.
 */
import assert from 'node:assert/strict';

import sharp from 'sharp';

import { journey } from '../harness/journey.ts';
import type { Member } from '../harness/member.ts';
import type { Service } from '../harness/service.ts';
import { register, registerInIndonesia } from '../steps/register.ts';

/**
 * The part of the service's record that the checks look at. `dream` is null, not an empty string,
 * for a member who left that field alone.
 */
interface Facts {
  pictures: { main: boolean }[];
  height: number;
  choices: { figureId: number; visualTypeIds: number[]; personalityIds: number[]; jobId: number };
  texts: { dream: string | null; tweet: string; introduction: string };
  profileStep: { initialized: boolean };
}

/** As a camera makes them: upright, and larger than the client sends. */
const photo = async () => ({
  name: 'me.jpg',
  mimeType: 'image/jpeg',
  buffer: await sharp({ create: { width: 2400, height: 3200, channels: 3, background: '#d9a58b' } })
    .jpeg()
    .toBuffer(),
});
/**
 * Name and type say JPEG, but the bytes are plain text, so a check of name or type alone would let
 * it through.
 */
const letter = { name: 'letter.jpg', mimeType: 'image/jpeg', buffer: Buffer.from('Dear Sir or Madam') };

async function picks(member: Member, file: Awaited<ReturnType<typeof photo>>): Promise<void> {
  // The wait begins before the tap and without `await`: the event may come during the tap, and a
  // wait begun afterwards would miss it.
  const chooser = member.page.waitForEvent('filechooser');
  await member.tap('アルバムから選ぶ');
  await (await chooser).setFiles(file);
}

/** What the service knows about the one who registered. */
async function factsOf(service: Service): Promise<Facts> {
  // Takes the first such call. If there is none, the state is asked for under the id 'undefined'.
  const [call] = await service.calls('/initialize_profile_step');
  return service.state<Facts>(String(call?.memberId));
}

journey(
  'a woman completes her profile, with a lost answer and a restart on the way',
  {},
  async (member, { service }) => {
    await register(member, service);
    await member.tap('招待されていない');
    // Whom she may like at the end is asked for again.
    await service.change({ faults: [{ path: '/v1/users/force_recommend', times: 2, status: 503 }] });
    await member.tap('プロフィールを登録する');

    await member.tap('写真を追加する');
    await member.sees('NG写真の例');
    await member.tap('写真を選ぶ');
    await picks(member, letter);
    await member.tap('OK');
    await member.tap('写真を追加する');
    await member.tap('写真を選ぶ');
    await picks(member, await photo());
    await member.tap('完了');
    // The picture arrives, the word of it doesn't.
    await service.change({
      faults: [{ path: '/v1/users/me/profile/images/create', status: 504, afterwards: true }],
    });
    await member.tap('保存して次へ');
    await member.tap('OK');
    // The first attempt ended in a 504 although the picture was stored. This one has to get on
    // without storing it again: one picture is counted at the end.
    await member.tap('保存して次へ');

    await member.type('身長', '99');
    await member.sees('140〜200cmで入力してください');
    // 99 lies below the limit of 140 and brings the hint. The new entry replaces the old one,
    // since the service must hold 162 in the end.
    await member.type('身長', '162');
    await member.tap('普通');
    // Nothing on this page is saved yet. Height and build aren't entered again, so they have to
    // come back from what the client kept.
    await member.reload();
    await member.tap('保存して次へ');

    for (const type of ['かわいい系', '清楚', '知的', 'クール']) await member.tap(type);
    await member.sees('3つまで選択できます');
    // Four taps against a limit of three brought the message. Tapping this one again takes it out,
    // and three visual types are counted at the end.
    await member.tap('かわいい系');
    await member.tap('優しい');
    await member.tap('保存して次へ');

    await member.tap(/^職業:/);
    await member.tap('公務員');
    // The spaces at both ends have to be gone in what the service holds.
    await member.type('将来の夢', ' 海の家を開く ');
    await member.tap('まずはランチやお茶から');
    await member.tap('保存して次へ');

    await member.type('ひとこと', 'パン屋めぐりが好きです');
    await member.tap('#UseExamples-selfIntroduction');
    await member.tap('この例文を使う');
    await member.tap('プロフィール登録を完了する');
    await member.seesNoMore('自己紹介を書きましょう');
    // Too early: she has sent no like yet, so a dialog answers instead of the next screen.
    await member.tap('はじめる');
    await member.sees('3人以上にいいね！を送るとはじめられます。');
    await member.tap('OK');
    await member.page.mouse.wheel(0, 2000);
    await member.tap('ほかのお相手を見る');
    await member.seesInWindow(/いいね！を送りましょう/);
    // Nobody gets past the free likes by going back.
    await member.page.goBack();
    await member.tap('全員にいいね！');
    await member.sees('いいね！済み');
    await member.tap('はじめる');
    await member.sees('おすすめ');

    const { pictures, height, choices, texts, profileStep } = await factsOf(service);
    assert.equal(pictures.length, 1);
    assert.equal(height, 162);
    assert.equal(choices.visualTypeIds.length, 3);
    assert.equal(texts.dream, '海の家を開く');
    assert.equal(texts.tweet, 'パン屋めぐりが好きです');
    // The introduction came from an example whose wording isn't fixed here, so its length is
    // checked instead.
    assert.ok(texts.introduction.length >= 20);
    assert.ok(profileStep.initialized);

    await member.reload();
    await member.sees('おすすめ');
    await member.seesNoMore('自己紹介を書きましょう');
  },
);

journey(
  'a man in Indonesia completes his profile without a picture',
  { language: 'id', viewport: { width: 360, height: 640 } },
  async (member, { service }) => {
    await registerInIndonesia(member, service);
    await member.tap('Tidak, aku tidak diundang');
    await member.tap('Buat profilku');
    await member.tap('Tips memilih foto');
    await member.tap('Tutup');
    await member.tap('Lewati');

    await member.type('Tinggi badan', '178');
    await member.tap('Berotot');
    await member.tap('Simpan dan lanjut');

    for (const choice of ['Imut', 'Cantik', 'Anggun', 'Cerdas', 'Baik hati']) await member.tap(choice);
    await member.tap('Simpan dan lanjut');

    await member.tap(/^Pekerjaan:/);
    await member.tap('Pegawai negeri');
    await member.tap(/^Penghasilan per tahun:/);
    await member.tap('Rp100–150 juta');
    await member.tap('Kalau cocok, langsung ketemu');
    await member.tap('Simpan dan lanjut');

    for (const field of ['tweeting', 'selfIntroduction']) {
      await member.tap(`#UseExamples-${field}`);
      await member.tap('Gunakan contoh ini');
    }
    await member.tap('Selesaikan profilku');
    await member.seesNoMore('Perkenalkan dirimu');
    // There, members begin with the meet-up board.
    await member.sees('Buat ajakan ketemuan', '#FirstProfilePicture');

    const { pictures, height, choices, texts, profileStep } = await factsOf(service);
    // The skipped picture leaves an empty list, while height and types are stored as they are for
    // anybody else.
    assert.deepEqual([pictures.length, height, choices.visualTypeIds.length], [0, 178, 4]);
    assert.equal(texts.dream, null);
    assert.ok(profileStep.initialized);
  },
);
