import { darker, mix, Prop, Sky, scene, Tufts } from '#art';

const grass = '#86c95c';
const strip = '#8b929c';

const Tower = () => (
  <g transform="translate(640 0)">
    <path d="M-26 470H26L34 640H-34z" fill="#f3e5cc" />
    <path d="M6 470H26L34 640H10z" fill="#d9c7a8" />
    <path d="M-60 410H60L48 470H-48z" fill="#8fd0ee" />
    <path d="M-20 410l4 60M20 410l-4 60" stroke="#f7f2e6" stroke-width="7" />
    <rect x="-66" y="394" width="132" height="20" rx="7" fill="#ee5f5b" />
    <path d="M0 394V350" stroke="#7b8795" stroke-width="6" />
    <circle cy="348" r="8" fill="#ee5f5b" />
  </g>
);

const Windsock = () => (
  <g transform="translate(64 500)">
    <path d="M0 0V170" stroke="#7b8795" stroke-width="8" stroke-linecap="round" />
    <path d="M4 0l96 14v18L4 42z" fill="#ff8a3a" />
    <path d="M28 4l20 3v28l-20 3zM70 10l18 2v22l-18 3z" fill="#fff6e6" />
  </g>
);

export const runway = scene(
  <g>
    <g transform="translate(0 -145)">
      <Sky width={750} height={800} />
    </g>
    <path d="M-10 600Q160 520 340 588T760 560V700H-10z" fill={mix(grass, '#cfe8f2', 0.4)} />
    <Tower />
    <rect x="-10" y="636" width="770" height="440" fill={grass} />
    <Windsock />
    <Prop art="ewe" stands={[210, 672]} size={74} />
    <rect x="-10" y="700" width="770" height="136" fill={darker(strip, 0.2)} />
    <rect x="-10" y="700" width="770" height="126" fill={strip} />
    <path d="M-10 712H760M-10 814H760" stroke="#f4f2ec" stroke-width="6" />
    <path d="M20 764H760" stroke="#f4f2ec" stroke-width="12" stroke-dasharray="70 46" />
    <Tufts width={750} from={880} to={1060} colour={darker(grass, 0.14)} />
  </g>,
);
