/** What a pixel of turning paper looks like: `at` is how far along the page, how high on it, and how the paper slopes there. */
export const paperColours = `
vec2 inPicture(vec2 at) { return clamp(vec2(at.x, 1.0 - at.y / size.x), 0.002, 0.998); }

// Under the paper light comes in from the foot.
float foot(float y) { return 0.3 + 0.7 * clamp(y / (0.02 + edge.w), 0.0, 1.0); }

// On the page below: beyond the roll, and under the paper. The higher it is, the softer.
float shadow(vec2 at) {
  float beyond = clamp(1.0 - max(0.0, at.x - edge.x) / (0.06 + 0.5 * edge.w), 0.0, 1.0);
  float under = clamp((edge.x - at.x) / max(0.15, edge.x - edge.z), 0.0, 1.0);
  return 0.5 * edge.y * beyond * beyond * (1.0 - 0.4 * under) * foot(at.y);
}

vec4 colour(vec3 at) {
  if (abs(at.z) < 0.05) return vec4(0.0, 0.0, 0.0, shadow(at.xy));
  float paper = clamp(min(at.y, size.x - at.y) / size.y + 0.5, 0.0, 1.0);
  float flatness = clamp(abs(at.z), 0.0, 1.0);
  vec2 place = inPicture(at.xy);

  if (at.z > 0.0) {
    // The free end hangs over it.
    float isOver = clamp(12.0 * (edge.x - edge.z), 0.0, 1.0);
    float dark = isOver * clamp(1.0 - (edge.z - at.x) / (0.03 + 0.5 * edge.w), 0.0, 1.0);
    float light = (0.45 + 0.55 * flatness) * (1.0 - 0.45 * dark * dark * foot(at.y));
    return vec4(front(place).rgb * light, 1.0) * paper;
  }

  // The front shines through the back.
  vec3 turned = back(vec2(1.0 - place.x, place.y)).rgb * mix(vec3(1.0), front(place).rgb, 0.16);
  float shine = clamp(1.0 - abs(flatness - 0.72) / 0.3, 0.0, 1.0);
  turned *= 0.58 + 0.42 * sqrt(flatness);
  turned += 0.16 * shine * shine * turned;
  return vec4(min(turned, 1.0), 1.0) * paper;
}`;
