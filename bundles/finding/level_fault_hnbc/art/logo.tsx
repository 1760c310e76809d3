/*
 * Draws the card of the level: the grandmother puzzles in front, while two guests wink from behind
 * the sofa.
 */
import { Letters, logo, logoSize, Person, Prop, Room } from '#art';
import { granny } from './people.ts';
/**
 * The order hides the guests: the sofa comes after them and covers their lower parts. The
 * grandmother comes last and is the largest, so she stands nearest.
 */
export const card = logo(
  <Room
    place={{
      wall: { colour: '#ffe08f', motif: 'stripes', motifColour: '#ffd068' },
      floor: { kind: 'tiles', colour: '#f0a98f' },
      skirting: '#ee7d5e',
    }}
    {...logoSize}
    horizon={0.8}
  >
    <Prop art="birthday-cake" stands={[52, 196]} size={78} />
    <Person look="cook" does="wink" height={190} at={[222, 238]} shadow={false} />
    <Person look="littleGirl" does="wink" height={170} at={[274, 252]} shadow={false} />
    <Prop art="sofa" at={[252, 176]} size={[150, 90]} colour="#5fb7a5" />
    <Letters at={[220, 38]} size={46} fill="#fff6dc" edge="#c93c56" edgeWidth={12}>
      520人？
    </Letters>
    <Person
      look={granny}
      does={{ pose: { left: ['hip'], right: ['chin'], face: 'puzzled', look: [0.7, 0.2], tilt: -5 } }}
      height={250}
      at={[122, 296]}
    />
  </Room>,
);
