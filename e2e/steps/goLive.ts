/*
 * Passes through a wish, a gift and a consent. The sees() calls keep the steps apart, since a
 * button of the same name is tapped before and after the preparations.
 */
import type { Member } from '../harness/member.ts';

/** From My Page to the running room of a signed-in woman. */
export async function goLive(caster: Member): Promise<void> {
  await caster.tap('マイページ');
  await caster.tap('ライブ配信');
  await caster.sees('残りキャッシュ');
  await caster.tap('配信を始める');
  await caster.sees('お願いごとと、ほしいギフトを決めましょう');
  await caster.tap('お願いごとを入力');
  await caster.type('お願いごと', '一緒にコーヒーを飲みたいな');
  await caster.tap('決定');
  await caster.tap('ギフトを選ぶ');
  await caster.tap('コーヒー');
  await caster.sees('準備ができました。配信を始めましょう！');
  await caster.tap('配信を始める');
  await caster.tap('同意して配信を始める');
  await caster.sees('0人が視聴中');
}
