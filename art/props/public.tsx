/*
 * Holds a table of SVG drawings under string keys, each with the size of its box, a colour and a
 * draw function that returns one group. Draw takes its tint as an argument and reads neither the
 * width, the height nor the colour beside it, so a changed size does not rescale the picture: the
 * coordinates inside are plain numbers fitted to that box, with y growing downwards. SVG paints in
 * document order, so the order of the elements decides what covers what, and many drawings hide
 * joints that way. Block, Front, Handle and Legs supply the shaded solid parts, while darker and
 * lighter derive the other tones from the tint.
 */
import { darker, lighter } from '../palette.ts';
import { Block, Front, Handle, Legs } from './shapes.tsx';

/** Wards, classrooms, offices, stations. */
export const publicThings = {
  'hospital-bed': {
    width: 400,
    height: 220,
    colour: '#a9dcd0',
    // The argument tints the blanket alone; frame, mattress and pillow keep fixed colours. The
    // blanket is painted twice from the same upper edge: the darker copy runs down to 160 and the
    // tinted one to about 146, which leaves a dark lower border. The white fold comes last because
    // it lies on top of both. The wheels stand under the legs at 52 and 348, and 206 plus radius
    // 14 meets the box floor at 220.
    draw: (blanket: string) => (
      <g>
        <path d="M52 160v40M348 160v40M40 176h320" stroke="#93a5ae" stroke-width="10" />
        {[52, 348].map(x => (
          <g>
            <circle cx={x} cy="206" r="14" fill="#4d5a63" />
            <circle cx={x} cy="206" r="6" fill="#c9d5dc" />
          </g>
        ))}
        <path
          d="M14 170V20q0-14 14-14h4q12 0 12 14v150M356 170V74q0-12 12-12h8q12 0 12 12v96"
          fill="none"
          stroke="#c9d5dc"
          stroke-width="12"
        />
        <rect x="20" y="40" width="16" height="96" fill="#e8f0f2" />
        <Block x={16} y={136} width={372} height={34} colour="#dfe8ec" />
        <rect x="36" y="104" width="326" height="40" rx="12" fill="#fff" />
        <path d="M44 106c-8-32 8-44 48-42s54 12 48 42z" fill="#dce6ee" />
        <path d="M46 100c-5-24 10-36 46-34s48 10 42 32c-28 8-62 8-88 2z" fill="#fff" />
        <path d="M140 104q6-20 30-20h170q24 0 26 28v48H146q-12-28-6-56z" fill={darker(blanket, 0.14)} />
        <path d="M140 104q6-20 30-20h170q24 0 26 28v32c-80 10-150 8-221 2q-9-22-5-42z" fill={blanket} />
        <path d="M140 104q6-20 30-20h20c-10 20-10 44 0 64l-45-2q-9-22-5-42z" fill="#fff" />
      </g>
    ),
  },
  'drip-stand': {
    width: 110,
    height: 330,
    colour: '#9fd8ef',
    // The tint fills the liquid and the tube. Bag and liquid share the same lower curve from y 80
    // on, so the liquid level can move if its start and its v length still add up to 80, as 52 +
    // 28 does now. The tube starts at 22 102, the lowest tip of the bag, and has to follow when
    // that tip moves.
    draw: (colour: string) => (
      <g>
        <path d="M55 14V300M20 16h70" stroke="#a9b8c1" stroke-width="7" stroke-linecap="round" />
        <path d="M53 16V300" stroke="#e3ebef" stroke-width="3" />
        <path d="M55 296L18 316M55 296l37 20" stroke="#a9b8c1" stroke-width="8" stroke-linecap="round" />
        <circle cx="16" cy="320" r="9" fill="#4d5a63" />
        <circle cx="94" cy="320" r="9" fill="#4d5a63" />
        <path d="M4 28h36v52q0 16-18 22Q4 96 4 80z" fill="#eef8fc" />
        <path d="M4 52h36v28q0 16-18 22Q4 96 4 80z" fill={colour} />
        <rect x="9" y="34" width="6" height="44" rx="3" fill="#fff" />
        <path d="M22 102v40q0 60 50 70t30 60" fill="none" stroke={colour} stroke-width="4" />
      </g>
    ),
  },
  'screen-curtain': {
    width: 280,
    height: 360,
    colour: '#a5d9c9',
    // Seven panels of 40 fill the width of 280 exactly, so the count, the step and the rail belong
    // together. Even panels get the lighter tint and odd ones the plain one, which keeps
    // neighbours apart. The dark fold starts 28 into its panel and is 12 wide, ending at the
    // panel's right edge.
    draw: (colour: string) => (
      <g>
        <rect width="280" height="10" rx="5" fill="#a9b8c1" />
        {[0, 1, 2, 3, 4, 5, 6].map(i => (
          <g>
            <circle cx={20 + i * 40} cy="10" r="6" fill="#7f919b" />
            <path d={`M${i * 40} 14h40v330q-20 14-40 0z`} fill={i % 2 ? colour : lighter(colour, 0.16)} />
            <path d={`M${i * 40 + 28} 14h12v332q-6 4-12 5z`} fill={darker(colour, 0.12)} />
          </g>
        ))}
      </g>
    ),
  },
  blackboard: {
    width: 460,
    height: 220,
    colour: '#3f7a5e',
    // Both board rectangles end at y 194, but the dark one starts 4 higher, so it shows as a
    // shadow below the upper frame. Chalks and eraser all end at 202, two units below the tray's
    // upper edge at 200, and follow the tray so that they seem to lie on it.
    draw: (colour: string) => (
      <g>
        <Block x={0} y={0} width={460} height={208} colour="#b98452" radius={8} />
        <rect x="12" y="12" width="436" height="182" rx="3" fill={darker(colour, 0.16)} />
        <rect x="12" y="16" width="436" height="178" rx="3" fill={colour} />
        <path
          d="M30 160c60-50 110-40 150-84M300 176c40-20 90-16 130-60"
          stroke="#fff"
          stroke-width="26"
          opacity=".05"
          stroke-linecap="round"
        />
        <Block x={60} y={200} width={340} height={16} colour="#d09a64" radius={4} />
        <rect x="90" y="195" width="34" height="7" rx="3" fill="#fff" />
        <rect x="132" y="195" width="24" height="7" rx="3" fill="#ffd36b" />
        <rect x="320" y="190" width="52" height="12" rx="3" fill="#5b7fb0" />
      </g>
    ),
  },
  'school-desk': {
    width: 190,
    height: 150,
    colour: '#e0aa68',
    // The two books end at y 50, the floor of the dark opening (28 + 22), so they stand in it. The
    // desk top is painted last because it has to cover the upper edge of the body, which begins at
    // 18 while the top reaches down to 22.
    draw: (colour: string) => (
      <g>
        <path
          d="M24 40v106M166 40v106M14 146h22M154 146h22M24 104h142"
          stroke="#6f8494"
          stroke-width="9"
          stroke-linecap="round"
        />
        <Block x={16} y={18} width={158} height={44} colour={darker(colour, 0.2)} radius={4} />
        <rect x="28" y="28" width="134" height="22" rx="3" fill={darker(colour, 0.5)} />
        <rect x="40" y="34" width="50" height="16" rx="2" fill="#e7645f" />
        <rect x="94" y="38" width="44" height="12" rx="2" fill="#4f9bd6" />
        <Block x={0} y={2} width={190} height={20} colour={lighter(colour, 0.12)} radius={6} />
      </g>
    ),
  },
  'school-chair': {
    width: 110,
    height: 180,
    colour: '#e0aa68',
    // The posts come first so that the back hides their upper ends and the seat crosses in front
    // of them. With a stroke of 8 the round caps add 4, which brings the feet from 176 to the full
    // height of 180.
    draw: (colour: string) => (
      <g>
        <path d="M18 20v156M92 20v156M18 134h74" stroke="#6f8494" stroke-width="8" stroke-linecap="round" />
        <Block x={8} y={10} width={94} height={44} colour={colour} radius={10} />
        <Block x={2} y={94} width={106} height={20} colour={lighter(colour, 0.12)} radius={8} />
      </g>
    ),
  },
  locker: {
    width: 210,
    height: 350,
    colour: '#7fb0cf',
    // The outer flatMap joins the two doors of each column into one flat list of six. The doors
    // use the same tint as the body and stand out through the darker rim that Front draws.
    draw: (colour: string) => (
      <g>
        <Block x={0} y={0} width={210} height={350} colour={colour} radius={6} />
        {[0, 1, 2].flatMap(column =>
          [0, 1].map(row => {
            // The steps are door size plus gap: 62 + 4 across and 160 + 6 down. The last door
            // starts at 140 176 and ends at 202 336, inside the 210 by 350 body; a wider door
            // needs a wider step too.
            const [x, y] = [8 + column * 66, 10 + row * 166];
            return (
              <g>
                <Front x={x} y={y} width={62} height={160} colour={colour} />
                <path
                  d={`M${x + 16} ${y + 24}h30M${x + 16} ${y + 34}h30M${x + 16} ${y + 44}h30`}
                  stroke={darker(colour, 0.35)}
                  stroke-width="4"
                />
                <rect x={x + 44} y={y + 78} width="8" height="22" rx="3" fill="#eef3f6" />
              </g>
            );
          }),
        )}
      </g>
    ),
  },
  'office-desk': {
    width: 340,
    height: 260,
    colour: '#d9b184',
    // The desk top is painted last, from y 112 to 132, so that it covers the foot of the monitor,
    // which ends at 115, and the upper ends of the drawer unit and the right leg. Each handle sits
    // at the middle of its drawer, for instance 140 + 32 / 2 = 156; the lowest drawer is 36 high,
    // so its handle is at 230.
    draw: (colour: string) => (
      <g>
        <rect x="100" width="150" height="94" rx="8" fill="#2c323d" />
        <rect x="107" y="7" width="136" height="76" rx="4" fill="#6fb7df" />
        <path d="M107 66l59-59h26L118 83h-7q-4 0-4-4z" fill="#fff" opacity=".25" />
        <path d="M162 94h26l6 18h-38z" fill="#2c323d" />
        <rect x="136" y="108" width="78" height="7" rx="3" fill="#454d5a" />
        <Block x={10} y={124} width={112} height={132} colour={colour} radius={4} />
        <Front x={20} y={140} width={92} height={32} colour={colour} />
        <Front x={20} y={176} width={92} height={32} colour={colour} />
        <Front x={20} y={212} width={92} height={36} colour={colour} />
        <Handle x={66} y={156} />
        <Handle x={66} y={192} />
        <Handle x={66} y={230} />
        <rect x="122" y="130" width="178" height="64" fill={darker(colour, 0.32)} />
        <Block x={296} y={124} width={32} height={132} colour={colour} radius={4} />
        <Block x={0} y={112} width={340} height={20} colour={lighter(colour, 0.2)} radius={6} />
      </g>
    ),
  },
  'office-chair': {
    width: 140,
    height: 220,
    colour: '#4d6f9e',
    // The post starts at y 140, inside the seat that spans 116 to 148, and the seat is painted
    // later to hide the joint. The back ends at 116, exactly where the seat begins, so a move of
    // one part has to take the other along.
    draw: (colour: string) => (
      <g>
        <path
          d="M70 140v44M70 184l-46 20M70 184l46 20M70 184v22"
          stroke="#59626d"
          stroke-width="9"
          stroke-linecap="round"
        />
        {[22, 70, 118].map(x => (
          <circle cx={x} cy="210" r="9" fill="#2c323d" />
        ))}
        <Block x={18} y={0} width={104} height={116} colour={colour} radius={26} />
        <path
          d="M34 30q36-12 72 0M34 54q36-12 72 0"
          fill="none"
          stroke={lighter(colour, 0.3)}
          stroke-width="5"
          stroke-linecap="round"
        />
        <Block x={6} y={116} width={128} height={32} colour={lighter(colour, 0.1)} radius={16} />
      </g>
    ),
  },
  'water-dispenser': {
    width: 100,
    height: 280,
    colour: '#f1f5f7',
    // The bottle comes before the body because its neck runs down to 102 and the body starts at
    // 100; the overlap hides the cut end. The tint colours the body and its recesses, while water
    // and taps keep their own colours.
    draw: (colour: string) => (
      <g>
        <path d="M18 20Q18 4 34 4h32q16 0 16 16v52q0 14-14 20v10H32V92Q18 86 18 72z" fill="#8fd0f0" />
        <path d="M18 36h64v8H18zM18 58h64v6H18z" fill="#fff" opacity=".4" />
        <rect x="26" y="14" width="8" height="66" rx="4" fill="#fff" opacity=".7" />
        <Block x={4} y={100} width={92} height={178} colour={colour} radius={10} />
        <rect x="16" y="116" width="68" height="54" rx="6" fill={darker(colour, 0.3)} />
        <rect x="28" y="118" width="14" height="20" rx="3" fill="#ee5f5b" />
        <rect x="58" y="118" width="14" height="20" rx="3" fill="#4fa3e3" />
        <rect x="16" y="184" width="68" height="80" rx="6" fill={darker(colour, 0.06)} />
      </g>
    ),
  },
  'notice-board': {
    width: 260,
    height: 170,
    colour: '#d9a566',
    // Each row holds x, y, width, height, paper colour and turn in degrees. The const assertion
    // keeps the rows as tuples; as plain arrays their members would be string or number, and the
    // sums below would not type-check. A sheet turns about the middle of its upper edge, close to
    // its pin, so the first one gets rotate(-3 57 24). Shadow, lines and pin sit in the same group
    // and turn along.
    draw: (colour: string) => (
      <g>
        <Block x={0} y={0} width={260} height={170} colour="#9c6a42" radius={8} />
        <rect x="10" y="10" width="240" height="148" rx="3" fill={colour} />
        {(
          [
            [24, 24, 66, 80, '#fff', -3],
            [104, 20, 60, 48, '#ffe58a', 4],
            [176, 28, 60, 76, '#cfeaf7', -2],
            [108, 84, 54, 58, '#ffd0cf', -5],
          ] as const
        ).map(([x, y, width, height, paper, turn]) => (
          <g transform={`rotate(${turn} ${x + width / 2} ${y})`}>
            <rect x={x + 2} y={y + 4} width={width} height={height} fill="#000" opacity=".16" />
            <rect x={x} y={y} width={width} height={height} fill={paper} />
            <path
              d={`M${x + 9} ${y + 18}h${width - 18}M${x + 9} ${y + 29}h${width - 18}M${x + 9} ${y + 40}h${width - 30}`}
              stroke="#7d6a5a"
              stroke-width="3"
              opacity=".5"
            />
            <circle cx={x + width / 2} cy={y + 4} r="5" fill="#ee5f5b" />
          </g>
        ))}
      </g>
    ),
  },
  'vending-machine': {
    width: 200,
    height: 360,
    colour: '#e8605c',
    // The pale streak follows the cans because it is a reflection on the pane in front of them.
    // The dark base begins at 344, six units above the body's lower end, and is painted first so
    // that no gap shows.
    draw: (colour: string) => (
      <g>
        <rect x="12" y="344" width="176" height="16" fill="#3c2f33" />
        <Block x={0} y={0} width={200} height={350} colour={colour} radius={14} />
        <rect x="14" y="40" width="126" height="220" rx="8" fill="#e9f7ff" />
        {[0, 1, 2, 3].flatMap(row =>
          [0, 1, 2, 3].map(column => {
            // Moving on by 3 for each row shifts the colours, so that no can stands above one of
            // its own colour: row 0 takes 0 1 2 3, row 1 takes 3 4 0 1. The remainder stays below
            // 5, the length of the list, which is what justifies the non-null mark.
            const can = ['#ee5f5b', '#ffc23c', '#5cc46a', '#4fa3e3', '#8d6be0'][(row * 3 + column) % 5]!;
            // The last can starts at 109 210 and ends at 131 246, within the pane that reaches to
            // 140 260. The shelf strips are 30 wide at a step of 29, so they overlap by one and
            // read as one unbroken board.
            const [x, y] = [22 + column * 29, 54 + row * 52];
            return (
              <g>
                <rect x={x} y={y} width="22" height="36" rx="5" fill={can} />
                <rect x={x} y={y + 10} width="22" height="9" fill="#fff" opacity=".7" />
                <rect x={x - 4} y={y + 37} width="30" height="4" fill="#a9bcc9" />
              </g>
            );
          }),
        )}
        <path d="M14 190L140 50v40L14 232z" fill="#fff" opacity=".25" />
        <rect x="152" y="60" width="34" height="44" rx="5" fill="#3c424b" />
        <rect x="157" y="66" width="24" height="12" rx="2" fill="#9df0b1" />
        <rect x="160" y="120" width="18" height="6" rx="3" fill={darker(colour, 0.5)} />
        <rect x="30" y="280" width="100" height="42" rx="8" fill={darker(colour, 0.5)} />
        <rect x="30" y="280" width="100" height="20" rx="6" fill="#3c424b" />
        <rect x="16" y="12" width="168" height="18" rx="9" fill={lighter(colour, 0.55)} />
      </g>
    ),
  },
  'waiting-bench': {
    width: 330,
    height: 160,
    colour: '#5f9fc9',
    // Seats are 102 wide at a step of 108, leaving gaps of 6 and the same margin at both ends: 222
    // + 102 = 324 of 330. Each back is 94 wide and set in by 4, which centres it over its seat.
    draw: (colour: string) => (
      <g>
        <path
          d="M40 100v54M290 100v54M24 154h32M274 154h32M20 108h290"
          stroke="#8596a1"
          stroke-width="10"
          stroke-linecap="round"
        />
        {[6, 114, 222].map(x => (
          <g>
            <Block x={x + 4} y={0} width={94} height={78} colour={colour} radius={16} />
            <Block x={x} y={78} width={102} height={26} colour={lighter(colour, 0.14)} radius={12} />
          </g>
        ))}
      </g>
    ),
  },
  'display-shelf': {
    width: 300,
    height: 330,
    colour: '#fff1dc',
    // Legs begin at y 300, behind a body that reaches to 312, so they have to be painted before
    // it.
    draw: (colour: string) => (
      <g>
        <Legs at={[16, 284]} y={300} height={30} colour="#8596a1" width={20} />
        <Block x={0} y={0} width={300} height={312} colour={colour} radius={8} />
        {[0, 1, 2].map(row => {
          // Recesses start at 24, 118 and 212. The step of 94 leaves 18 below each recess of 76,
          // room for the board that starts 2 units before the recess ends.
          const y = 24 + row * 94;
          return (
            <g>
              <rect x="12" y={y} width="276" height="76" fill={darker(colour, 0.22)} />
              {Array.from({ length: 7 }, (_, i) => {
                // Seven packs share six colours, so the last in a row repeats the first. Each row
                // starts two colours further on.
                const pack = ['#ee5f5b', '#ffc23c', '#5cc46a', '#4fa3e3', '#f58bb0', '#ff9a3d'][(i + row * 2) % 6]!;
                // The remainder varies the heights from 42 to at most 61, below the recess height
                // of 76. It depends on the position alone, so each drawing comes out the same; the
                // first row gives 42, 49, 56, 43, 50, 57, 44.
                const high = 42 + ((i * 7 + row * 11) % 20);
                // Subtracting the height from y + 76 makes packs of unequal height stand on one
                // line. The board, painted afterwards, covers their lowest 2 units.
                return (
                  <g>
                    <rect x={20 + i * 38} y={y + 76 - high} width="32" height={high} rx="5" fill={pack} />
                    <rect x={24 + i * 38} y={y + 86 - high} width="24" height="14" rx="4" fill="#fff" opacity=".75" />
                  </g>
                );
              })}
              <Block x={6} y={y + 74} width={288} height={14} colour="#ff9f5a" radius={3} />
            </g>
          );
        })}
      </g>
    ),
  },
};
