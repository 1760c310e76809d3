/**
 * What a pixel of a page that is being turned looks like. Above each place may lie, from below: the front, still flat or
 * rising into the roll; the back, which comes round it; and the shadow of what hangs in the air.
 */
export const pageColours = `
const float PI = 3.14159;

// Outside of the paper above 0.
float beside(vec2 at) {
  vec2 middle = vec2(0.5, 0.5 * size.x);
  vec2 far = abs(at - middle) - middle;
  return length(max(far, 0.0)) + min(max(far.x, far.y), 0.0);
}
float paper(vec2 at) { return clamp(0.5 - beside(at) / size.y, 0.0, 1.0); }
vec2 inPicture(vec2 at) { return clamp(vec2(at.x, 1.0 - at.y / size.x), 0.002, 0.998); }

vec4 colour(vec3 at) {
  vec2 way = fold.xy;
  float radius = fold.w;
  float past = dot(at.xy, way) - fold.z;
  float across = clamp(past / radius, 0.0, 1.0);
  float turn = asin(across);
  float lower = past > 0.0 ? radius * turn : past;
  float upper = past > 0.0 ? radius * (PI - turn) : PI * radius - past;
  vec2 under = at.xy + way * (lower - past);
  vec2 over = at.xy + way * (upper - past);
  float isRoll = clamp((radius - past) / size.y + 0.5, 0.0, 1.0);

  vec3 page = front(inPicture(under)).rgb * (1.0 - 0.55 * across * across);

  // The front shines through the back.
  vec2 seen = inPicture(over);
  vec3 turned = back(vec2(1.0 - seen.x, seen.y)).rgb * mix(vec3(1.0), front(seen).rgb, 0.16);
  float bend = clamp((radius - past) / max(radius, lift.x), 0.0, 4.0);
  float shine = clamp(1.0 - abs(bend - 0.62) / 0.42, 0.0, 1.0);
  turned *= 0.66 + 0.34 * sqrt(clamp(bend * 1.3, 0.0, 1.0));
  turned += 0.20 * shine * shine * (0.35 + 0.65 * turned);

  // The light comes from the upper left.
  vec2 from = at.xy + vec2(-0.30, 0.25) * lift.x;
  float beyond = dot(from, way) - fold.z;
  float outside = max(0.0, beyond - radius);
  float reach = beyond > 0.0 ? radius * (PI - asin(clamp(beyond / radius, 0.0, 1.0))) : PI * radius - beyond;
  float gap = length(vec2(max(0.0, beside(from + way * (reach - beyond))), outside));
  float dark = clamp(1.0 - gap / (lift.x * 1.5 + 0.001), 0.0, 1.0);
  dark *= 0.5 * dark;

  // No shadow falls beside the book.
  float isBook = step(abs(at.x), 1.0) * step(0.0, at.y) * step(at.y, size.x);
  vec4 result = vec4(0.0, 0.0, 0.0, dark * isBook);
  result = mix(result, vec4(page * (1.0 - dark), 1.0), paper(under) * isRoll);
  return mix(result, vec4(turned, 1.0), paper(over) * isRoll);
}`;
