import sharp from 'sharp';
import { bindMovie } from './webm.ts';

const [width, height] = [432, 540];
const framesPerSecond = 15;
const seconds = 4;

/** How wide the picture behind a film has to be: finer than the film, so that slow moves don't stutter. */
export const sourceWidth = width * 3;

/** The picture as somebody films it who comes slowly closer, with a hand that isn't quite still. */
export async function film(picture: Buffer): Promise<Buffer> {
  const { data, info } = await sharp(picture).removeAlpha().raw().toBuffer({ resolveWithObject: true });
  const count = framesPerSecond * seconds;
  const frames = Array.from({ length: count }, (_, index) => {
    const moment = index / count;
    const share = 0.97 - 0.14 * moment;
    const [cropWidth, cropHeight] = [Math.round(info.width * share), Math.round(info.height * share)];
    const sway = (speed: number) => 0.5 + 0.3 * Math.sin(moment * speed);
    return sharp(data, { raw: { width: info.width, height: info.height, channels: 3 } })
      .extract({
        left: Math.round((info.width - cropWidth) * sway(5)),
        top: Math.round((info.height - cropHeight) * sway(3.3) * 0.7),
        width: cropWidth,
        height: cropHeight,
      })
      .resize(width, height, { fit: 'fill' })
      .webp({ quality: 60, effort: 1 })
      .toBuffer();
  });
  return bindMovie(await Promise.all(frames), width, height, framesPerSecond);
}
