/** Opening night: not everybody knows the play. */
import { Glow, LightCone, type Look, looks, Prop, type PropName } from '#art';
import {
  Board,
  disguised,
  either,
  goods,
  joke,
  jokes,
  type Place,
  partsOf,
  somebody,
  thing,
  words,
} from '#art/differences';

const Stage = () => (
  <g>
    <rect width="696" height="436" fill="#2b1a3d" />
    <rect x="70" y="30" width="556" height="260" fill="#26406e" />
    <path d="M70 250q90-90 190-30t180-20 186 30v60H70z" fill="#1d3158" />
    <path d="M70 286h556l40 60H30z" fill="#b97a48" />
    <path d="M40 330h616M56 308h584" stroke="#96603a" stroke-width="3" />
    <rect x="20" y="344" width="656" height="16" fill="#7a4b31" />
  </g>
);

const Curtain = () => (
  <g>
    {[0, 1].map(side => (
      <g transform={side ? 'translate(696 0) scale(-1 1)' : undefined}>
        <path d="M0 0h150q-10 130-76 190 20 80 8 158H0z" fill="#b52f3d" />
        <path
          d="M30 0q10 190-4 348M66 0q4 130-32 200M104 0q-4 110-48 170"
          fill="none"
          stroke="#8f1f2e"
          stroke-width="9"
        />
        <path d="M20 196q36 10 60-8" fill="none" stroke="#ffc23c" stroke-width="11" stroke-linecap="round" />
      </g>
    ))}
    <path
      d="M0 0h696v34q-43 34-87 0-43 34-87 0-43 34-87 0-43 34-87 0-43 34-87 0-43 34-87 0-43 34-87 0-43 34-87 0z"
      fill="#d3404e"
    />
    <path
      d="M0 34q43 34 87 0 43 34 87 0 43 34 87 0 43 34 87 0 43 34 87 0 43 34 87 0 43 34 87 0 43 34 87 0"
      fill="none"
      stroke="#ffc23c"
      stroke-width="6"
    />
  </g>
);

const Moon = ({ art }: { art: PropName }) => (
  <g>
    <path d="M452 20v50" stroke="#fff4dc" stroke-width="3" />
    <Prop art={art} at={[452, 100]} size={68} />
  </g>
);

const Heads = ({ odd }: { odd?: PropName }) => (
  <g>
    {[0, 1, 2, 3, 4, 5, 6, 7].map(i => (
      <g transform={`translate(${46 + i * 88} 436)`}>
        <path d="M-38 0q0-34 38-34t38 34z" fill={i % 2 ? '#3c2a55' : '#46315f'} />
        {odd && i === 5 ? (
          <Prop art={odd} at={[0, -42]} size={46} />
        ) : (
          <circle cy="-42" r="21" fill={['#1d1229', '#3a2733', '#2d2320', '#4a3040'][i % 4]} />
        )}
      </g>
    ))}
  </g>
);

const Prompter = ({ who }: { who: PropName }) => (
  <g>
    <path d="M298 352q0-42 50-42t50 42z" fill="#5d3722" />
    <path d="M306 352q0-34 42-34t42 34z" fill="#1b1028" />
    <Prop art={who} at={[348, 336]} size={36} />
  </g>
);

const prince: Look = { ...looks.boy, hat: 'crown', colour: '#8d5fd0' };

export const place: Place = {
  pieces: [
    <Stage />,
    <LightCone at={[250, 26]} width={190} height={280} colour="#ffe9b0" strength={0.4} />,
    <LightCone at={[450, 26]} width={190} height={280} colour="#ffc7dc" strength={0.34} />,
    either('moon', <Moon art="crescent-moon" />, joke(<Moon art="cheese-wedge" />), joke(<Moon art="banana" />)),
    thing('star', { art: 'star', at: [236, 84], size: 40 }, ...jokes('pretzel', 'fish')),
    thing(
      'scenery',
      { art: 'castle', at: [326, 206], size: 110 },
      { art: 'tent' },
      ...jokes('toilet', 'birthday-cake'),
    ),
    thing('left tree', { art: 'deciduous-tree', stands: [154, 292], size: 100 }, ...jokes('broccoli', 'giraffe')),
    thing(
      'right tree',
      { art: 'evergreen-tree', stands: [566, 290], size: 90 },
      { art: 'palm-tree' },
      ...jokes('cactus', 'ice-cream'),
    ),
    somebody(
      'prince',
      {
        look: prince,
        does: ['kneel', 'pleading'],
        height: 176,
        at: [262, 330],
      },
      { does: ['sneeze'] },
      joke({ look: { ...prince, hat: 'chef' } }),
      joke({ look: disguised('horse', prince) }),
      joke({ look: { ...prince, moustache: 'twirl' } }),
      { look: { ...prince, glasses: 'dark' } },
      joke({ look: { ...prince, hat: 'bow' } }),
      joke({ holds: { art: 'poultry-leg', hand: 'left', size: 22 } }),
      { look: { ...prince, hat: undefined } },
    ),
    somebody(
      'princess',
      { look: 'richLady', does: ['give', 'shy'], height: 178, at: [388, 330], facing: 'left' },
      { does: ['yawn'] },
      joke({ look: 'landlord' }),
      joke({ look: disguised('goat', looks.richLady) }),
      joke({ look: { ...looks.richLady, moustache: 'twirl' } }),
      { look: { ...looks.richLady, glasses: 'dark' } },
      joke({ look: { ...looks.richLady, hat: 'helmet' } }),
    ),
    thing('gift', { art: 'rose', at: [322, 254], size: 40 }, ...jokes('meat-on-bone', 'plunger', 'fish')),
    thing(
      'steed',
      { art: 'horse', stands: [486, 332], size: 88 },
      { art: 'carousel-horse' },
      ...jokes('kick-scooter', 'snail'),
    ),
    thing('dragon', { art: 'dragon', stands: [162, 334], size: 70 }, { art: 't-rex' }, ...jokes('rooster', 'hedgehog')),
    <Curtain />,
    words(
      'title',
      text => <Board at={[348, 24]} size={[190, 40]} text={text} letters={27} colour="#ffe9a8" ink="#8f1f2e" />,
      '王子救公主',
      '公主救王子',
      '王子忘词了',
      '公主嫁给龙',
      '公主加班中',
      '王子救公鸡',
    ),
    words(
      'request',
      text => <Board at={[46, 262]} size={[68, 70]} text={text} letters={26} edge="#ffc23c" />,
      '请关\n手机',
      '请关\n公主',
      '请勿\n打鼾',
      '请勿\n点菜',
    ),
    thing('in the box', { art: 'owl', at: [42, 100], size: 54 }, { art: 'parrot' }, ...jokes('ghost', 'popcorn')),
    thing('left lamp', { art: 'bat', at: [656, 96], size: 48 }, { art: 'spider' }, ...jokes('monkey', 'briefs')),
    either(
      'prompter',
      <Prompter who="open-book" />,
      joke(<Prompter who="sleeping-face" />),
      joke(<Prompter who="mouse" />),
      joke(<Prompter who="pizza" />),
      joke(<Prompter who="mobile-phone" />),
    ),
    goods(
      'footlights',
      { art: 'candle', at: [70, 352], size: 34, step: 52, count: 4 },
      { 2: 'hot-pepper' },
      { 0: 'carrot' },
      { 1: null },
    ),
    goods(
      'more footlights',
      { art: 'candle', at: [440, 352], size: 34, step: 52, count: 4 },
      { 1: 'ice-lolly' },
      { 3: 'cactus' },
      { 2: null },
    ),
    either(
      'audience',
      <Heads />,
      joke(<Heads odd="rooster" />),
      joke(<Heads odd="clown-face" />),
      joke(<Heads odd="giraffe" />),
      <Heads odd="top-hat" />,
      joke(<Heads odd="coconut" />),
      joke(<Heads odd="pool-8-ball" />),
    ),
    either(
      'another guest',
      null,
      joke(<Prop art="pineapple" at={[222, 392]} size={46} />),
      joke(<Prop art="panda" at={[222, 394]} size={44} />),
      joke(<Prop art="skull" at={[222, 394]} size={42} />),
    ),
  ],
  light: (
    <g>
      <Glow at={[250, 250]} radius={170} colour="#ffd98a" strength={0.3} />
      <Glow at={[460, 250]} radius={170} colour="#ff9fc0" strength={0.24} />
    </g>
  ),
};

export default partsOf(place);
