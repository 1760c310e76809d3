import { Letters, logo, logoSize, Person, Room } from '#art';

export const card = logo(
  <Room place="old-house" {...logoSize} horizon={0.8}>
    <rect x="128" y="20" width="166" height="124" rx="16" fill="#e0a766" />
    <rect x="136" y="28" width="150" height="106" rx="10" fill="#fff9ec" />
    {['早', '起', '鸟', '虫', '有', '儿'].map((letter, index) => (
      <g transform={`translate(${162 + (index % 3) * 49} ${56 + Math.floor(index / 3) * 50})`}>
        <rect x="-22" y="-22" width="44" height="44" rx="9" fill={index === 3 ? '#ebe4dc' : '#f4d684'} />
        <Letters at={[0, 0]} size={34} fill="#5b3a29">
          {letter}
        </Letters>
      </g>
    ))}
    <Person look="grandma" does="talkHappy" height={240} at={[70, 282]} />
  </Room>,
);
