import { Title } from '#art/parts';
import { BlockInput, Node, Skeleton, Sprite, Widget } from '#engine';
import { Drift } from '#game';
import { PIECE } from '../../art/road-piece.ts';
import { loading as Loading } from './loading.ts';

interface PassingProps {
  /** Of the pictures "road/…". */
  art: 'far' | 'middle' | 'near' | 'path' | 'lawn' | 'front';
  /** Its upper edge. */
  y: number;
  height: number;
  speed: number;
}

/** So that no gap shines through between two pieces. */
const OVERLAP = 5;

/** The pieces move as one, and go back by one when they have come so far: no gap can open between them. */
const Passing = ({ art, y, height, speed }: PassingProps) => (
  <Node name={art} at={[0, y]} size={[PIECE, 0]}>
    <Node name="pieces" size={[0, 0]}>
      {[-1, 0, 1].map(place => (
        <Node name="piece" at={[place * PIECE, 0]} anchor={[0.5, 1]} size={[PIECE + OVERLAP, height]}>
          <Sprite frame={`road/${art}`} type={art === 'lawn' ? 'tiled' : 'simple'} />
        </Node>
      ))}
      <Drift speed={-speed} />
    </Node>
  </Node>
);

/** The sky is a narrow picture, whose stretched edge stays outside the screen. */
const SOFT_EDGE = 60;

const Cloud = ({ at, scale, speed }: { at: [number, number]; scale: number; speed: number }) => (
  <Node name="cloud" at={at} size={[250 * scale, 120 * scale]}>
    <Sprite frame="cloud" />
    <Drift speed={-speed} />
  </Node>
);

/** What is farther away passes more slowly. */
export default (
  <Node name="loading" size={[750, 1334]}>
    <Loading />
    <BlockInput />
    <Node name="sky" size={[750, 1334]}>
      <Sprite frame="road/sky" />
      <Widget left={-SOFT_EDGE} right={-SOFT_EDGE} top={-SOFT_EDGE} bottom={0} />
      <Cloud at={[-240, 470]} scale={1.1} speed={14} />
      <Cloud at={[190, 330]} scale={0.8} speed={10} />
      <Cloud at={[40, 590]} scale={0.6} speed={7} />
    </Node>
    <Passing art="far" y={210} height={220} speed={26} />
    <Node name="meadow" color="#8ccf62" size={[750, 667]}>
      <Sprite frame="plain:white" type="sliced" />
      <Widget left={0} right={0} top="50%" bottom={0} />
    </Node>
    <Passing art="middle" y={240} height={260} speed={80} />
    <Passing art="near" y={60} height={130} speed={190} />
    <Passing art="path" y={-44} height={150} speed={250} />
    <Passing art="lawn" y={-194} height={480} speed={300} />
    <Node name="runner" at={[-20, -150]}>
      <Skeleton data="searcher" animation="run" />
    </Node>
    <Node name="bushes" size={[750, 300]}>
      <Widget left={0} right={0} bottom={0} />
      <Passing art="front" y={40} height={190} speed={380} />
    </Node>
    <Node name="track" at={[0, -300]} size={[480, 48]}>
      <Sprite frame="progress-track:brown:96x48" type="sliced" />
      <Node name="img_light_pro" size={[468, 36]}>
        <Sprite frame="progress-fill:gold:468x36" type="filledAcross" fillRange={0} />
      </Node>
    </Node>
    <Title name="words" text="加载中…" letters={42} at={[0, -372]} />
  </Node>
);
