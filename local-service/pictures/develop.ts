import sharp from 'sharp';
import { Dice } from '../members/dice.ts';
import { channels } from './color.ts';
import type { Layer, Layers } from './compose.ts';
import { softened } from './soften.ts';

const grainSize = 256;

/** Film grain: small steps around 0, the same on every picture. */
const grain = (() => {
  const dice = new Dice(7);
  return Int8Array.from({ length: grainSize * grainSize }, () =>
    Math.round((dice.next() + dice.next() - 1) * 11),
  );
})();

async function pixels(layer: Layer, width: number, height: number): Promise<Uint8Array> {
  const drawn = await sharp(Buffer.from(layer.svg))
    .ensureAlpha()
    .blur(layer.blur >= 0.3 ? layer.blur : false)
    .raw()
    .toBuffer({ resolveWithObject: true });
  if (drawn.info.width === width) return drawn.data;
  const { width: from, height: down, channels: depth } = drawn.info;
  return sharp(drawn.data, { raw: { width: from, height: down, channels: depth } })
    .resize(width, height, { fit: 'fill', kernel: 'cubic' })
    .raw()
    .toBuffer();
}

/**
 * Puts the person into the light of the place: the colour of its air, a dark side, and a bright edge
 * where the light comes from. Both edges are what is left of the outline when it is moved away.
 */
function illuminate(figure: Uint8Array, width: number, height: number, { light, scale }: Layers): void {
  const alpha = new Uint8Array(width * height);
  for (let at = 0; at < alpha.length; at++) alpha[at] = figure[at * 4 + 3] ?? 0;
  // The wide one is so soft that every second pixel will do.
  const [halfWidth, halfHeight] = [width >> 1, height >> 1];
  const half = new Uint8Array(halfWidth * halfHeight);
  for (let y = 0; y < halfHeight; y++) {
    for (let x = 0; x < halfWidth; x++) half[y * halfWidth + x] = alpha[2 * y * width + 2 * x] ?? 0;
  }
  const wide = softened(half, halfWidth, halfHeight, Math.round(15 * scale));
  const thin = softened(alpha, width, height, Math.max(1, Math.round(4 * scale)));
  const [darkX, darkY] = [Math.round(40 * light.from * scale), -Math.round(10 * scale)];
  const [brightX, brightY] = [-Math.round(7 * light.from * scale), Math.round(5 * scale)];
  const shade = channels(light.shade);
  const rim = channels(light.rim);
  // Beyond an edge of the picture the person goes on.
  const held = (value: number, size: number) => (value < 0 ? 0 : value >= size ? size - 1 : value);

  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      const at = y * width + x;
      if (!alpha[at]) continue;
      const dark =
        (1 -
          (wide[held((y - darkY) >> 1, halfHeight) * halfWidth + held((x - darkX) >> 1, halfWidth)] ?? 255) /
            255) *
        0.42;
      const bright =
        (1 - (thin[held(y - brightY, height) * width + held(x - brightX, width)] ?? 255) / 255) *
        light.strength;
      for (let part = 0; part < 3; part++) {
        const tone = Math.min(255, (figure[at * 4 + part] ?? 0) * (light.air[part] ?? 1));
        const shaded = tone + ((shade[part] ?? 0) - tone) * dark;
        figure[at * 4 + part] = shaded + ((rim[part] ?? 0) - shaded) * bright;
      }
    }
  }
}

function lay(over: Uint8Array, onto: Uint8Array): void {
  for (let at = 0; at < onto.length; at += 4) {
    const share = (over[at + 3] ?? 0) / 255;
    if (share === 0) continue;
    for (let part = at; part < at + 3; part++) {
      onto[part] = (onto[part] ?? 0) * (1 - share) + (over[part] ?? 0) * share;
    }
  }
}

/** Contrast, colour cast, dark corners and grain, as lens and film give them. */
function finish(picture: Uint8Array, width: number, height: number, { color, share }: Layers['grade']): void {
  // Soft light of one colour is a curve for each channel. Only its hue counts, not how bright it is.
  const casts = channels(color);
  const middle = (casts[0] + casts[1] + casts[2]) / 3;
  const curves = casts.map((cast) =>
    Uint8ClampedArray.from({ length: 256 }, (_, value) => {
      const base = value / 255;
      const tinted = base + ((cast - middle) / 255) * 2.4 * share * (base * (1 - base) * 2 + 0.12);
      // An S through the middle: darker shadows, brighter lights.
      return 255 * (tinted + (tinted - 0.48) * tinted * (1 - tinted) * 0.95);
    }),
  );
  for (let y = 0; y < height; y++) {
    const down = (y / height - 0.46) ** 2 * 1.25;
    for (let x = 0; x < width; x++) {
      const at = (y * width + x) * 4;
      const far = (x / width - 0.5) ** 2 + down;
      const corner = far < 0.16 ? 1 : 1 - (far - 0.16) * 0.75;
      const speck = grain[(y % grainSize) * grainSize + (x % grainSize)] ?? 0;
      for (let part = 0; part < 3; part++) {
        const value = (curves[part]?.[picture[at + part] ?? 0] ?? 0) * corner + speck;
        picture[at + part] = value < 0 ? 0 : value > 255 ? 255 : value;
      }
    }
  }
}

/** Turns the drawn layers into a photo of the asked width. */
export async function develop(layers: Layers, width: number): Promise<Buffer> {
  const height = Math.round(width * 1.25);
  const [picture, figure, near] = await Promise.all(
    [layers.far, layers.figure, layers.near].map((layer) => layer && pixels(layer, width, height)),
  );
  if (!picture) throw new Error('a picture without a background');
  if (figure) {
    illuminate(figure, width, height, layers);
    lay(figure, picture);
  }
  if (near) lay(near, picture);
  finish(picture, width, height, layers.grade);
  return sharp(picture, { raw: { width, height, channels: 4 } })
    .removeAlpha()
    .jpeg({ quality: 84 })
    .toBuffer();
}
