/** The pilot's place, before anything is built in. */
import { darker, lighter, mix, picture, Sky, scene } from '#art';

const lining = '#9fb0c4';
const board = '#465269';
const carpet = '#6b7890';

/** Dashes where something is still missing. */
const missing = {
  fill: 'none',
  stroke: '#ffffff',
  'stroke-opacity': 0.5,
  'stroke-width': 5,
  'stroke-dasharray': '14 11',
};

const windscreen = 'M92 262H658Q676 262 680 280L716 492Q718 510 700 510H50Q32 510 34 492L70 280Q74 262 92 262z';

export const cockpit = scene(
  <g>
    <rect x="-10" y="-150" width="770" height="1230" fill={lining} />
    <path d="M-10-150H760V20Q375-40-10 20z" fill={lighter(lining, 0.25)} />
    {[-96, -52].map(y => (
      <path
        d={`M90 ${y}H660`}
        stroke={darker(lining, 0.28)}
        stroke-width="17"
        stroke-dasharray="0 44"
        stroke-linecap="round"
      />
    ))}
    <g>
      <defs>
        <clipPath id="view">
          <path d={windscreen} />
        </clipPath>
      </defs>
      <path d={windscreen} fill="none" stroke={darker(lining, 0.34)} stroke-width="34" stroke-linejoin="round" />
      <g clip-path="url(#view)">
        <g transform="translate(30 240)">
          <Sky width={690} height={230} />
        </g>
        <path d="M20 430Q180 380 380 424T740 404V520H20z" fill="#b5dd9a" />
        <path d="M20 448H740V520H20z" fill="#86c95c" />
        <path d="M352 440h46L590 520H160z" fill="#8e969f" />
        <path d="M375 444V516" stroke="#ffffff" stroke-width="9" stroke-dasharray="18 12" />
      </g>
      <path d="M375 258V514" stroke={darker(lining, 0.34)} stroke-width="20" />
    </g>
    <path d="M-10 528Q375 486 760 528V716Q375 752-10 716z" fill={darker(board, 0.24)} />
    <path d="M-10 528Q375 486 760 528V690Q375 726-10 690z" fill={board} />
    <path d="M-10 532Q375 490 760 532" fill="none" stroke={lighter(board, 0.3)} stroke-width="9" />
    <rect x="160" y="540" width="430" height="146" rx="22" fill={darker(board, 0.4)} />
    <rect x="182" y="562" width="386" height="100" rx="11" {...missing} />
    <path d="M-10 716Q375 752 760 716V1080H-10z" fill={carpet} />
    <path d="M-10 716Q375 752 760 716V744Q375 784-10 744z" fill={darker(carpet, 0.3)} opacity=".5" />
    <rect x="54" y="766" width="214" height="132" rx="20" fill={mix(carpet, '#2f3746', 0.25)} />
    {[102, 177].map(x => (
      <rect x={x} y="784" width="42" height="60" rx="8" {...missing} />
    ))}
    <ellipse cx="375" cy="884" rx="74" ry="26" fill={mix(carpet, '#2f3746', 0.35)} />
    <ellipse cx="375" cy="882" rx="36" ry="10" {...missing} />
    <path d="M506 742H690l12 194H494z" fill={darker(board, 0.24)} />
    <path d="M506 742H690l10 172H496z" fill={board} />
    <rect x="580" y="762" width="36" height="132" rx="18" fill="#222a38" />
    <path d="M598 780V876" {...missing} />
  </g>,
);

/** Lies on the windscreen. */
export const glass = picture(
  690,
  252,
  <g transform="translate(-30 -260)">
    <defs>
      <clipPath id="panes">
        <path d={windscreen} />
      </clipPath>
    </defs>
    <g clip-path="url(#panes)">
      <rect x="30" y="260" width="690" height="252" fill="#dff4fb" opacity=".3" />
      <path
        d="M90 520L250 250h70L160 520zM200 520L360 250h20L220 520zM470 520L630 250h70L540 520z"
        fill="#ffffff"
        opacity=".5"
      />
    </g>
    <path d={windscreen} fill="none" stroke="#39455a" stroke-width="12" />
    <path d="M270 508L330 380M620 508L560 384" stroke="#2b3342" stroke-width="8" stroke-linecap="round" />
  </g>,
);
