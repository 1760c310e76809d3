/** Where the treasures are at home. */
import { darker, Letters, Prop, Room, Shadow, scene } from '#art';
import { Treasure } from './treasures.tsx';

const place = {
  wall: { colour: '#fbeed2', motif: 'plain', dado: { kind: 'paint', colour: '#f3dcb0', height: 0.12 } },
  floor: { kind: 'smooth', colour: '#d59a62' },
  skirting: '#c9432e',
} as const;

const Plinth = ({ at: [x, y], size: [width, height] }: { at: [number, number]; size: [number, number] }) => (
  <g>
    <Shadow at={[x, y + height]} radius={width * 0.62} />
    <rect x={x - width / 2} y={y} width={width} height={height} fill={darker('#fffaf0', 0.12)} />
    <rect x={x - width / 2} y={y} width={width * 0.78} height={height} fill="#fffaf0" />
    <rect x={x - width / 2 - 6} y={y - 4} width={width + 12} height="13" rx="4" fill="#c9432e" />
    <rect x={x - 18} y={y + height / 2} width="36" height="16" rx="3" fill="#f5c23f" />
  </g>
);

const Light = ({ x }: { x: number }) => <path d={`M${x - 14}-30h28l70 560h-168z`} fill="#fff8d8" opacity=".34" />;

export const museum = scene(
  <Room place={place} horizon={0.56}>
    <Light x={110} />
    <Light x={375} />
    <Light x={640} />
    <rect x="130" y="6" width="490" height="84" rx="12" fill="#8f241d" />
    <rect x="130" y="2" width="490" height="80" rx="12" fill="#c9332e" />
    <Letters at={[375, 42]} size={54} fill="#ffe29a" edge="#7c1c18" edgeWidth={10}>
      欢迎宝贝回家
    </Letters>
    <rect x="282" y="108" width="188" height="310" rx="6" fill="#b9792e" />
    <Treasure art="mural" stands={[376, 409]} scale={0.84} />
    <Prop art="red-paper-lantern" at={[66, 62]} size={92} />
    <Prop art="red-paper-lantern" at={[684, 62]} size={92} />

    <Plinth at={[80, 500]} size={[120, 40]} />
    <Treasure art="warrior" stands={[80, 500]} scale={1.1} />
    <Plinth at={[670, 490]} size={[120, 50]} />
    <Treasure art="robe" stands={[670, 484]} scale={1.05} />
    <Plinth at={[210, 470]} size={[96, 80]} />
    <Treasure art="bell" stands={[210, 470]} />
    <Plinth at={[544, 470]} size={[96, 80]} />
    <Treasure art="porcelain" stands={[544, 470]} scale={0.86} />
    <Plinth at={[377, 500]} size={[150, 60]} />
    <Treasure art="crown" stands={[377, 502]} scale={0.86} />

    <Plinth at={[74, 664]} size={[108, 90]} />
    <Treasure art="bowl" stands={[74, 664]} scale={0.9} />
    <Plinth at={[208, 664]} size={[104, 90]} />
    <Treasure art="jadeVase" stands={[208, 664]} scale={0.94} />
    <Plinth at={[546, 664]} size={[104, 90]} />
    <Treasure art="book" stands={[546, 664]} scale={0.84} />
    <Plinth at={[676, 664]} size={[112, 90]} />
    <Treasure art="shoes" stands={[676, 664]} scale={0.94} />
    <Plinth at={[110, 860]} size={[124, 86]} />
    <Treasure art="jewels" stands={[110, 862]} scale={0.9} />
    <Plinth at={[290, 880]} size={[96, 70]} />
    <Treasure art="cup" stands={[290, 880]} scale={0.9} />
  </Room>,
);
