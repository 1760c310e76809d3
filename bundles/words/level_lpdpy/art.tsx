/** The park at seven in the morning: whoever has a bird brings it here, and shows what it can say. */
import { Garden, looks, type Picture, Prop, person, picture, type SkeletonSource, scene } from '#art';
import { matchCards } from '../../levelCom/art/match-cards.tsx';
import { bird } from './art/mynah.tsx';

const stone = '#c9c4b8';

/** Of stone, and smooth from many games of chess. */
const Table = () => (
  <g>
    <rect y="30" width="770" height="190" fill="#a8a396" />
    <path d="M60 74h250v110H60zM460 74h250v110H460z" fill="#9a9588" />
    <path d="M60 184V74h250M460 184V74h250" fill="none" stroke="#86816f" stroke-width="5" />
    <rect width="770" height="52" fill="#8b8678" />
    <rect width="770" height="42" fill={stone} />
    <path d="M40 12h180M300 26h240M590 10h120" stroke="#dcd8cd" stroke-width="5" stroke-linecap="round" />
  </g>
);

export default {
  ...matchCards({ paper: '#fff8e6', edge: '#7f9f5a', voice: '#4f7f3f' }),
  'image/park': scene(
    <Garden horizon={0.66}>
      <Prop art="park-bench" stands={[600, 850]} size={260} />
    </Garden>,
  ),
  'image/table': picture(770, 220, <Table />),
} satisfies Record<string, Picture>;

export const skeletons = {
  bird,
  oldMan: person({
    look: { ...looks.oldMan, clothes: 'undershirt', colour: '#ffffff', trim: '#dfe5ea' },
    height: 350,
    animations: {
      daiji: ['idle', 'content'],
      shuohua: 'talkHappy',
      yaotou: ['shakeHead', 'talk'],
      gaoxing: 'boast',
      wulian: 'facepalm',
    },
  }),
  grandma: person({
    look: 'grandma',
    height: 330,
    animations: { daiji: ['hips', 'suspicious'], shengqi: ['hips', 'talkAngry'] },
  }),
} satisfies Record<string, SkeletonSource>;
