/** What a phone is made of. Each drawing lies in the tray and in the phone. */
import { darker, Letters, lighter, type Picture, Prop, picture } from '#art';

const board = '#3fa377';
const copper = '#e0965a';

const Battery = ({ colour, name, mark }: { colour: string; name: string; mark: 'pear' | 'zap' }) => (
  <g>
    <rect x="36" width="42" height="16" rx="5" fill="#8b94a3" />
    <rect y="10" width="114" height="230" rx="15" fill={darker(colour, 0.24)} />
    <rect y="10" width="114" height="221" rx="15" fill={colour} />
    <path d="M12 30v180" stroke={lighter(colour, 0.5)} stroke-width="8" stroke-linecap="round" />
    <Prop art={mark === 'pear' ? 'pear' : 'high-voltage'} at={[58, 74]} size={78} />
    {[...name].map((sign, i) => (
      <Letters at={[58, 146 + i * 52]} size={50} fill="#ffffff" edge={darker(colour, 0.5)} edgeWidth={8}>
        {sign}
      </Letters>
    ))}
  </g>
);

const Lens = () => (
  <g>
    <circle cx="31" cy="31" r="31" fill="#c9a24a" />
    <circle cx="31" cy="31" r="26" fill="#20283a" />
    <circle cx="31" cy="31" r="17" fill="#3a5fa8" />
    <circle cx="31" cy="31" r="9" fill="#18203a" />
    <circle cx="23" cy="22" r="5" fill="#dff0ff" />
  </g>
);

export const parts = {
  tingtong: picture(
    104,
    36,
    <g>
      <rect width="104" height="36" rx="16" fill="#6f7b8e" />
      <rect x="3" y="2" width="98" height="28" rx="14" fill="#aeb8c6" />
      <path d="M18 12H88M18 21H88" stroke="#4a5568" stroke-width="6" stroke-dasharray="0 10" stroke-linecap="round" />
    </g>,
  ),
  qzsxt: picture(
    46,
    46,
    <g>
      <rect width="46" height="46" rx="11" fill="#566277" />
      <circle cx="23" cy="23" r="17" fill="#20283a" />
      <circle cx="23" cy="23" r="10" fill="#4f7fd0" />
      <circle cx="18" cy="17" r="4" fill="#e6f3ff" />
    </g>,
  ),
  zhuban: picture(
    118,
    190,
    <g>
      <path d="M0 12Q0 0 12 0H106q12 0 12 12V120H84v58q0 12-12 12H12q-12 0-12-12z" fill={darker(board, 0.25)} />
      <path d="M0 12Q0 0 12 0H106q12 0 12 12V114H84v58q0 12-12 12H12q-12 0-12-12z" fill={board} />
      <path
        d="M14 76v90M28 76v60l14 14v20M104 20v82M66 70h38M60 96v30"
        fill="none"
        stroke="#e9c46a"
        stroke-width="5"
        stroke-linecap="round"
      />
      <rect x="14" y="16" width="62" height="52" rx="6" fill="#2b3342" />
      <Letters at={[45, 41]} size={38} fill="#ffe27a">
        菠
      </Letters>
      <rect x="48" y="122" width="26" height="34" rx="4" fill="#2b3342" />
    </g>,
  ),
  dianchi: picture(114, 240, <Battery colour="#8cc152" name="鸭梨" mark="pear" />),
  dianchi2: picture(114, 240, <Battery colour="#e3a93c" name="黄孚" mark="zap" />),
  fcz: picture(
    118,
    84,
    <g>
      <rect width="118" height="84" rx="12" fill="#59657a" />
      <rect x="3" y="2" width="112" height="76" rx="11" fill="#8794a8" />
      {[16, 32, 48, 64].map((y, i) => (
        <path
          d={`M${i % 2 ? 22 : 14} ${y}H106`}
          stroke="#4a5568"
          stroke-width="9"
          stroke-dasharray="0 15"
          stroke-linecap="round"
        />
      ))}
    </g>,
  ),
  huatong: picture(
    60,
    60,
    <g>
      <rect width="60" height="60" rx="14" fill="#566277" />
      <rect x="20" y="7" width="20" height="30" rx="10" fill="#ffd36b" />
      <path
        d="M13 25v4q0 15 17 15t17-15v-4M30 44v9"
        fill="none"
        stroke="#ffffff"
        stroke-width="5"
        stroke-linecap="round"
      />
    </g>,
  ),
  cdmk: picture(
    104,
    60,
    <g>
      <rect width="104" height="60" rx="11" fill={darker(board, 0.3)} />
      <rect width="104" height="54" rx="11" fill="#4f8fd0" />
      <rect x="28" y="34" width="48" height="20" rx="8" fill="#dfe5ec" />
      <rect x="36" y="41" width="32" height="6" rx="3" fill="#2b3342" />
      <path d="M56 4L42 20h9l-4 12 16-17h-9z" fill="#ffe27a" />
    </g>,
  ),
  mada: picture(
    62,
    74,
    <g>
      <rect x="26" width="10" height="20" rx="3" fill="#cfd6de" />
      <rect x="4" y="14" width="54" height="58" rx="9" fill={darker(copper, 0.35)} />
      <rect x="4" y="14" width="54" height="52" rx="9" fill={copper} />
      {[25, 36, 47, 58].map(y => (
        <path d={`M6 ${y}H56`} stroke={darker(copper, 0.3)} stroke-width="5" />
      ))}
    </g>,
  ),
  zdzz: picture(
    62,
    74,
    <g>
      <path d="M6 20q-8 17 0 34M56 20q8 17 0 34" fill="none" stroke="#ff8a3a" stroke-width="5" stroke-linecap="round" />
      <circle cx="31" cy="39" r="21" fill="#59657a" />
      <circle cx="31" cy="36" r="21" fill="#cfd6de" />
      <circle cx="31" cy="36" r="10" fill="#8794a8" />
    </g>,
  ),
  hzsxt: picture(62, 62, <Lens />),
  suo: picture(
    92,
    92,
    <g>
      <circle cx="46" cy="48" r="44" fill="#8a6b25" />
      <circle cx="46" cy="45" r="44" fill="#e6c063" />
      <circle cx="46" cy="45" r="36" fill="#2b3342" />
      <Prop art="fingerprint" at={[46, 45]} size={58} />
    </g>,
  ),
  SIM: picture(
    70,
    54,
    <g>
      <path d="M0 10Q0 0 10 0H52L70 16V44q0 10-10 10H10Q0 54 0 44z" fill="#f4f0ea" />
      <rect x="16" y="13" width="36" height="28" rx="6" fill="#e6c063" />
      <path d="M16 27H52M34 13V41" stroke="#a8812f" stroke-width="4" />
    </g>,
  ),
} satisfies Record<string, Picture>;

/** In the tray, with the tab by which it is pulled off. */
export const film = picture(
  120,
  120,
  <g>
    <rect x="32" y="4" width="60" height="112" rx="10" fill="#8cc9e0" />
    <path d="M36 60L84 8M36 92L88 34" stroke="#ffffff" stroke-width="9" stroke-linecap="round" opacity=".8" />
    <path d="M72 94h36v16H72z" fill="#ee5f5b" />
  </g>,
);
