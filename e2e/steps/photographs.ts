import sharp from 'sharp';

import type { Member, Target } from '../harness/member.ts';

/** A card on a table. */
const photo = async () => ({
  name: 'card.jpg',
  mimeType: 'image/jpeg',
  buffer: await sharp({ create: { width: 2400, height: 1800, channels: 3, background: '#7a5a40' } })
    .composite([
      {
        input: { create: { width: 1900, height: 1200, channels: 3, background: '#dfe9f7' } },
        left: 250,
        top: 300,
      },
    ])
    .jpeg()
    .toBuffer(),
});

/** Presses what asks for a photo, chooses one and takes it as it is. */
export async function photographs(member: Member, target: Target): Promise<void> {
  const chooser = member.page.waitForEvent('filechooser');
  await member.tap(target);
  await (await chooser).setFiles(await photo());
  await member.tap('完了');
}
