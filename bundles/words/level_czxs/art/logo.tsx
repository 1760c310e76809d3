import { Letters, logo, logoSize, looks, Person, Prop, Street } from '#art';

export const card = logo(
  <Street weather="evening" {...logoSize} horizon={0.7}>
    <Prop art="red-paper-lantern" at={[28, 30]} size={60} />
    <Person
      look={{
        ...looks.oldMan,
        clothes: 'robe',
        colour: '#4a4f7c',
        beard: 'long',
        moustache: undefined,
        glasses: 'dark',
      }}
      does="explain"
      height={230}
      at={[86, 250]}
    />
    <g transform="translate(176 42) rotate(5)">
      <rect width="112" height="122" rx="5" fill="#fffaf0" />
      <Letters at={[56, 61]} size={96} fill="#c8333a">
        富
      </Letters>
    </g>
  </Street>,
);
