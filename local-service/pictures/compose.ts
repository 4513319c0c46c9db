import { person } from './person/person.ts';
import type { Look, Outfit, Pose } from './person/types.ts';
import { height, width } from './scenes/brushes.ts';
import type { Backdrop, Light } from './scenes/types.ts';

export interface Shot {
  look: Look;
  pose: Pose;
  outfit: Outfit;
  /** Where the point between the eyes lies. */
  x: number;
  y: number;
  scale: number;
}

export interface Layer {
  svg: string;
  /** Blur in pixels of the layer, which may be drawn smaller than the picture. */
  blur: number;
}

export interface Layers {
  far: Layer;
  figure: Layer | null;
  near: Layer | null;
  light: Light;
  /** How large the person is drawn, in pixels of the picture for a unit of the drawing. */
  scale: number;
  grade: { color: string; share: number };
}

function layer(content: string, blur: number, fullWidth: number): Layer {
  // A blur hides all detail finer than itself, so a soft layer needs few pixels.
  const layerWidth = Math.min(fullWidth, Math.round((width / Math.max(1, blur)) * 2.4));
  const layerHeight = Math.round((layerWidth * height) / width);
  return {
    svg: `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${layerWidth}" height="${layerHeight}">${content}</svg>`,
    blur: (blur * layerWidth) / width,
  };
}

/** Draws everything that a picture shows, from the back to the front. */
export function compose(backdrop: Backdrop, shot: Shot | null, fullWidth: number): Layers {
  const { far, blur, sharp, near, nearBlur, light, grade } = backdrop;
  const figure = shot
    ? `<g transform="translate(${shot.x} ${shot.y}) scale(${shot.scale})">${person(shot.look, shot.pose, shot.outfit, light)}</g>`
    : sharp;
  return {
    far: layer(far, blur, fullWidth),
    figure: figure ? layer(figure, 0, fullWidth) : null,
    near: near ? layer(near, nearBlur ?? 14, fullWidth) : null,
    light,
    scale: ((shot?.scale ?? 1) * fullWidth) / width,
    grade,
  };
}
