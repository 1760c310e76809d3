/** In the evening they eat in front of the shop. */
import { darker, Glow, Letters, type Picture, Prop, picture, Shadow, Street, scene } from '#art';

const Lanterns = () => (
  <g>
    <path d="M-10 150q190 90 385 60t385-60" fill="none" stroke="#4a2a3a" stroke-width="6" />
    {[90, 280, 470, 660].map((x, i) => (
      <g>
        <Glow at={[x, 236 + (i % 3 ? 16 : 0)]} radius={100} colour="#ffcf7a" />
        <Prop art="red-paper-lantern" at={[x, 238 + (i % 3 ? 16 : 0)]} size={92} />
      </g>
    ))}
  </g>
);

export const street: Picture = scene(
  <Street weather="evening" horizon={0.56}>
    <rect y="644" width="750" height="430" fill="#c3a49a" />
    <path
      d="M0 720h750M0 830h750M0 970h750M120 644l-30 76M330 644l-10 76M540 644l12 76M700 644l30 76M230 720l-26 110M450 720l8 110M650 720l40 110M110 830l-50 140M350 830l-16 140M590 830l36 140M230 970l-40 100M480 970l14 100"
      stroke="#ad8c84"
      stroke-width="4"
    />
    <Lanterns />
    <Prop art="cat" stands={[430, 892]} size={104} />
  </Street>,
);

/** Stands before the people. */
export const table: Picture = picture(
  520,
  250,
  <g>
    <Shadow at={[260, 236]} radius={240} height={26} />
    <path
      d="M84 90l-26 146M436 90l26 146M120 90l60 146M400 90l-60 146"
      stroke="#6c5548"
      stroke-width="13"
      stroke-linecap="round"
    />
    <rect x="20" y="72" width="480" height="32" rx="12" fill={darker('#e85d4a', 0.25)} />
    <rect x="20" y="70" width="480" height="24" rx="12" fill="#e85d4a" />
    <Prop art="steaming-bowl" at={[96, 42]} size={84} />
    <Prop art="steaming-bowl" at={[236, 42]} size={84} />
  </g>,
);

/** One of its eyes shines. */
export const bear: Picture = picture(
  160,
  180,
  <g>
    <Prop art="teddy-bear" at={[80, 96]} size={160} />
    <circle cx="99" cy="56" r="19" fill="#2a3044" />
    <circle cx="99" cy="56" r="13" fill="#5f7fc4" />
    <circle cx="95" cy="52" r="5" fill="#fff" />
    <circle cx="122" cy="34" r="8" fill="#ff3b3b" stroke="#fff" stroke-width="3" />
  </g>,
);

/** Soup to take along. */
export const bottle: Picture = picture(
  90,
  150,
  <g>
    <rect x="30" y="4" width="30" height="24" rx="5" fill="#a8713c" />
    <path d="M32 26h26v22q22 12 22 36v50q0 12-12 12H22q-12 0-12-12V84q0-24 22-36z" fill="#dff1f7" opacity=".9" />
    <path d="M14 82q30-12 62 0v50q0 10-10 10H24q-10 0-10-10z" fill="#f0a23a" />
    <path d="M24 62q-6 8-6 20v40" fill="none" stroke="#fff" stroke-width="6" stroke-linecap="round" />
    <rect x="16" y="92" width="58" height="36" rx="4" fill="#fff8e6" />
    <Letters at={[45, 110]} size={28} fill="#c8344e">
      样品
    </Letters>
  </g>,
);
