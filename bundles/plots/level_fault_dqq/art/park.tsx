/** Noon in the park. The swing hangs by a bow, and a red thread runs from it to whoever stands beside. */
import { darker, Garden, lighter, type Picture, Prop, picture, Shadow, scene } from '#art';
import { Bow, Thread } from './thread.tsx';

const wood = '#e8734f';

const Post = ({ foot, top }: { foot: [number, number]; top: [number, number] }) => (
  <g stroke-linecap="round">
    <path d={`M${top}L${foot}`} stroke={darker(wood, 0.25)} stroke-width="24" />
    <path d={`M${top[0] - 3} ${top[1]}L${foot[0] - 3} ${foot[1]}`} stroke={wood} stroke-width="16" />
  </g>
);

/** The beam from which the swing hangs, at y 236. */
const Frame = () => (
  <g>
    <Shadow at={[104, 756]} radius={40} height={16} />
    <Shadow at={[504, 756]} radius={40} height={16} />
    <Post top={[150, 236]} foot={[196, 690]} />
    <Post top={[462, 236]} foot={[416, 690]} />
    <Post top={[150, 236]} foot={[100, 752]} />
    <Post top={[462, 236]} foot={[512, 752]} />
    <rect x="112" y="222" width="388" height="28" rx="14" fill={darker(wood, 0.25)} />
    <rect x="112" y="220" width="388" height="21" rx="10" fill={wood} />
    <rect x="124" y="224" width="364" height="5" rx="2" fill={lighter(wood, 0.4)} />
  </g>
);

/** Something soft to fall on, where nobody should see it. */
const Mattress = () => (
  <g>
    <Prop art="mattress" stands={[158, 836]} size={[250, 96]} />
    <Prop art="bush" stands={[44, 866]} size={[180, 100]} colour="#4f9f45" />
    <Prop art="bush" stands={[254, 872]} size={[150, 82]} colour="#5aad4a" />
  </g>
);

export const park = scene(
  <Garden horizon={0.55}>
    <Prop art="park-bench" stands={[640, 580]} size={[170, 90]} />
    <Prop art="flower-bed" stands={[660, 640]} size={[170, 58]} />
    <Frame />
    <Mattress />
    <Thread way="M372 238q70-26 122-4q14 60 20 150t21 188" />
    <g transform="translate(372 230)">
      <Bow />
    </g>
  </Garden>,
);

const rope = '#b98a4e';
const Rope = ({ x }: { x: number }) => (
  <g>
    <path d={`M${x} 6V372`} stroke={darker(rope, 0.3)} stroke-width="11" />
    <path d={`M${x} 6V372`} stroke={lighter(rope, 0.3)} stroke-width="6" stroke-dasharray="12 7" />
  </g>
);

/** Hangs from the middle of its upper edge. */
export const seat: Picture = picture(
  220,
  400,
  <g>
    <Rope x={40} />
    <Rope x={180} />
    <rect x="14" y="366" width="192" height="24" rx="10" fill="#2f7fc4" />
    <rect x="14" y="364" width="192" height="17" rx="8" fill="#5cb0ee" />
  </g>,
);
