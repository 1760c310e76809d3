/**
 * What a pixel of the water looks like. `at.xy` is its place in the tube: x from -1 to 1 between the walls, y from the floor
 * up in the same measure. The tube is round, seen a little from above.
 */
import { LIP } from './tube.ts';

/**
 * Heights are measured along `up`, not the tube's axis, so the surface stays level when the tube
 * leans. Every edge fades over one pixel by `distance / pixel + 0.5`, so `up.z` must stay above 0.
 * `deep` is 1 in the middle and 0 at the glass: there `front` and `back` meet, while in the middle
 * they lie 0.17 below and above the surface, which makes the oval seen from above. A seam fades
 * out as its level nears the surface, so merged units show none. `toFixed` keeps the decimal point
 * that a GLSL float needs. The colour returned is already multiplied by alpha.
 */
export const liquidColours = `
vec4 colour(vec3 at) {
  float pixel = up.z;
  float wall = 1.0 - length(vec2(at.x, min(at.y - 1.0, 0.0)));
  float inside = clamp(wall / pixel + 0.5, 0.0, 1.0);
  float deep = sqrt(max(0.0, wall * (2.0 - wall)));
  float high = dot(at.xy, up.xy);

  float swing = wave.x * at.x + wave.y * (at.x * at.x * 1.5 - 0.5);
  float off = abs(at.x - fall.x);
  float ripple = wave.z * cos(off * 9.0 - wave.w) * (1.0 - 0.6 * off);
  float surface = levels.w + swing + ripple;
  float front = surface - 0.17 * deep;
  float back = surface + 0.17 * deep - ripple * 1.6;

  // Where two colours meet, the nearer half of a circle shows, and swings less the deeper it lies.
  vec3 edge = levels.xyz + swing * 0.35 - 0.136 * deep;
  vec3 over = clamp((high - edge) / pixel + 0.5, 0.0, 1.0);
  vec3 water = mix(mix(mix(colour0, colour1, over.x), colour2, over.y), colour3, over.z);
  vec3 isSeam = clamp((levels.w - levels.xyz) * 12.0, 0.0, 1.0);
  vec3 seam = (1.0 - clamp(abs(high - edge + 0.02) / 0.045, 0.0, 1.0)) * isSeam;

  // Darker towards the glass and the ground, a soft light on the left, and white where water falls in.
  float gleam = clamp(1.0 - abs(at.x + 0.42) * 2.6, 0.0, 1.0);
  float depth = front - high;
  vec3 body = water * (0.80 + 0.24 * deep) + 0.10 * gleam * gleam + 0.12 * max(max(seam.x, seam.y), seam.z) * deep;
  body *= 0.94 + 0.10 * clamp(1.0 - depth * 0.6, 0.0, 1.0);
  body += 0.30 * fall.y * clamp(1.0 - depth * 1.3, 0.0, 1.0) * clamp(1.0 - off * 1.3, 0.0, 1.0);

  // The surface from above, with a ring where water falls in, and its bright rim.
  vec3 top = mix(colour3, vec3(1.0), 0.34 + 0.16 * clamp((high - surface) / 0.2, -1.0, 1.0));
  float ring = length(vec2(off, (high - surface) * 3.2));
  top += fall.y * 0.38 * clamp(1.0 - abs(ring - 0.30) / 0.13, 0.0, 1.0);
  float rim = clamp(1.0 - abs(high - front - 0.02) / 0.055, 0.0, 1.0);
  vec3 result = mix(body, top, clamp((high - front) / pixel + 0.5, 0.0, 1.0)) + 0.30 * rim;

  float mouth = clamp((${(LIP - 0.02).toFixed(3)} + 0.10 * deep - at.y) / pixel + 0.5, 0.0, 1.0);
  float wet = clamp((back - high) / pixel + 0.5, 0.0, 1.0) * inside * mouth;
  float alpha = wet * 0.96;
  return vec4(min(result, 1.0) * alpha, alpha);
}`;
