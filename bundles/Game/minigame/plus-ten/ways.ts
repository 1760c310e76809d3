import type { Graphics, Node } from '#engine';

const COLOUR = '#3f8fd8';
const WIDTH = 10;
/** Of the ring around a bun. */
const RADIUS = 45;

/** Shows where a bun can go: straight to each of these. */
export function showWays(pen: Graphics, { x, y }: Node, goals: readonly Node[]): void {
  Object.assign(pen.clear(), { lineWidth: WIDTH, strokeColor: COLOUR });
  for (const goal of goals) {
    const [right, up] = [Math.sign(goal.x - x) * RADIUS, Math.sign(goal.y - y) * RADIUS];
    pen
      .moveTo(x + right, y + up)
      .lineTo(goal.x - right, goal.y - up)
      .stroke();
    pen.circle(goal.x, goal.y, RADIUS).stroke();
  }
}
