/** What the level list shows of each level: its scene in small, with the moment that makes one curious. */
import { Glow, Letters, Person, type Picture, Prop, picture, Room } from '#art';
import type { Child } from '#engine/jsx-runtime';

const size = { width: 308, height: 210 };

const logo = (scene: Child): Picture => picture(size.width, size.height, <g>{scene}</g>);

/** Each is loaded when its page comes into sight. */
export const alone = ['levelLogo'];

export default {
  'levelLogo/level_fault_qgdgm': logo(
    <Room place="kids-room" night {...size} horizon={0.8}>
      <Prop art="closed-curtains" at={[96, 66]} size={[130, 120]} />
      <Prop art="floor-lamp" stands={[262, 190]} size={[80, 150]} />
      <Glow at={[262, 66]} radius={110} />
      <Prop art="doll" stands={[42, 192]} size={62} />
      <Person look="girl" does="startled" seconds={0.6} height={250} at={[166, 282]} />
    </Room>,
  ),
  'levelLogo/level_fault_qgdds': logo(
    <Room
      place={{ wall: { colour: '#8fc0a2', motif: 'damask' }, floor: { kind: 'tiles', colour: '#cf8a62' } }}
      {...size}
      horizon={0.8}
    >
      <Prop art="security-door" at={[228, 88]} size={[124, 210]} colour="#c9403a" />
      <Prop art="red-paper-lantern" at={[46, 40]} size={72} />
      <Letters at={[228, 44]} size={44} fill="#fff6dc" edge="#7c1f24" edgeWidth={12}>
        咚咚！
      </Letters>
      <Person look="tenant" does="listen" height={250} at={[104, 290]} />
    </Room>,
  ),
} satisfies Record<string, Picture>;
