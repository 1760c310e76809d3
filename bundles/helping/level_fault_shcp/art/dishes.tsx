/** What each dish of the menu looks like. */
import type { Picture } from '#art';
import type { Title } from '../menu.ts';
import { Bird, Bit, Buns, Chunks, dish, Egg, Fish, heap, Noodles, Slices, Strewn } from './dish.tsx';

const green = '#5fae45';
const red = '#e0442f';

export const dishes = {
  霸王别姬: dish(
    'clay',
    <g>
      <Bird colour="#f3d79a" />
      <Bit art="turtle" at={[-14, 20]} size={50} />
    </g>,
    '#e9b96a',
  ),
  北京烤鸭: dish(
    'plate',
    <g>
      <Bird colour="#b5562b" />
      <Strewn colour={green} count={6} radius={46} />
    </g>,
  ),
  白切鸡: dish(
    'blue',
    <g>
      <Slices colour="#fff4d6" rim="#f2c95c" />
      <Strewn colour={green} count={6} />
    </g>,
  ),
  臭豆腐: dish(
    'plate',
    <g>
      <Chunks colour="#3f3b3a" count={9} size={25} />
      <Strewn colour={red} count={8} />
    </g>,
  ),
  大盘鸡: dish(
    'blue',
    <g>
      <Chunks colour="#c96a35" count={11} size={21} />
      <Chunks colour="#f3cf6b" count={5} size={20} radius={30} />
      <Strewn colour={green} />
    </g>,
    '#d98545',
  ),
  刀削面: dish(
    'bowl',
    <g>
      <Noodles colour="#fff4dc" wide={13} />
      <Strewn colour={green} count={6} />
    </g>,
    '#c98a4e',
  ),
  佛跳墙: dish(
    'clay',
    <g>
      <Chunks colour="#8c4a2a" count={6} size={24} radius={30} />
      <Bit art="shrimp" at={[16, -12]} size={40} />
      <Bit art="brown-mushroom" at={[-18, 14]} size={34} />
    </g>,
    '#a8622e',
  ),
  粉蒸肉: dish('steamer', <Slices colour="#f2c4a0" rim="#b5603c" count={6} />),
  狗不理: dish('steamer', <Buns count={5} size={40} />),
  锅包肉: dish(
    'plate',
    <g>
      <Chunks colour="#f2a13a" count={10} size={27} />
      <Strewn colour="#ef6f2e" />
    </g>,
  ),
  胡辣汤: dish(
    'bowl',
    <g>
      <Chunks colour="#6b3d22" count={6} size={13} />
      <Strewn colour="#e9c48a" count={12} />
    </g>,
    '#9a5c2c',
  ),
  野生菌火锅: dish(
    'steel',
    <g>
      {heap(5, 34).map((place, index) => (
        <Bit art={index % 2 ? 'mushroom' : 'brown-mushroom'} at={place} size={36} turn={index * 30 - 50} />
      ))}
    </g>,
    '#f0cf8a',
  ),
  九转大肠: dish(
    'plate',
    <g>
      {heap(8, 36).map(([x, y]) => (
        <g>
          <circle cx={x} cy={y} r="13" fill="#7c3a1e" />
          <circle cx={x} cy={y} r="11" fill="#b5622f" />
          <circle cx={x} cy={y} r="4.5" fill="#5c2914" />
        </g>
      ))}
      <Strewn colour={green} count={5} />
    </g>,
  ),
  烤羊腿: dish(
    'iron',
    <g>
      <Bit art="meat-on-bone" at={[0, 0]} size={96} />
      <Strewn colour="#e9c48a" count={6} />
    </g>,
  ),
  冷面: dish(
    'steel',
    <g>
      <Noodles colour="#cfae88" wide={4.5} />
      <Egg at={[-4, -8]} />
      <Bit art="cucumber" at={[24, 16]} size={30} />
    </g>,
    '#e6d3bd',
  ),
  卤肉饭: dish(
    'blue',
    <g>
      <ellipse rx="44" ry="38" fill="#fffdf6" />
      <Chunks colour="#7c3f20" count={9} size={15} radius={25} />
      <Egg at={[26, 14]} />
    </g>,
  ),
  螺蛳粉: dish(
    'bowl',
    <g>
      <Noodles colour="#fff8e6" />
      <Bit art="snail" at={[-16, 12]} size={34} />
      <Strewn colour={green} count={6} />
    </g>,
    '#dd5a30',
  ),
  辣子鸡: dish(
    'plate',
    <g>
      {heap(10, 40).map((place, index) => (
        <Bit art="hot-pepper" at={place} size={34} turn={index * 63} />
      ))}
      <Chunks colour="#c9853f" count={5} size={17} radius={26} />
    </g>,
  ),
  兰州拉面: dish(
    'blue',
    <g>
      <Noodles colour="#fbe7b2" />
      <Slices colour="#a8603c" rim="#8a4729" count={2} />
      <Strewn colour={green} />
    </g>,
    '#efd6a4',
  ),
  蚂蚁上树: dish(
    'plate',
    <g>
      <Noodles colour="#d9a56c" wide={4} />
      <Strewn colour="#5a2f1c" count={16} radius={40} />
    </g>,
  ),
  热干面: dish(
    'plate',
    <g>
      <Noodles colour="#d99a45" wide={6} />
      <Strewn colour={green} count={7} />
      <Strewn colour={red} count={4} radius={24} />
    </g>,
    '#c98336',
  ),
  生煎包: dish(
    'iron',
    <g>
      <Buns count={6} size={34} colour="#f7e3b8" sesame />
    </g>,
  ),
  酸汤鱼: dish(
    'clay',
    <g>
      <Fish colour="#f4e3cc" />
      <Bit art="tomato" at={[26, 22]} size={26} />
    </g>,
    '#e2603a',
  ),
  文昌鸡: dish(
    'blue',
    <g>
      <Bird colour="#f6dc8e" />
      <Bit art="coconut" at={[-32, 24]} size={36} />
    </g>,
  ),
  血肠: dish(
    'plate',
    <g>
      {heap(9, 38).map(([x, y]) => (
        <g>
          <circle cx={x} cy={y} r="13" fill="#e9c9b4" />
          <circle cx={x} cy={y} r="10.5" fill="#6e2430" />
        </g>
      ))}
    </g>,
  ),
  西湖醋鱼: dish(
    'plate',
    <g>
      <ellipse cy="4" rx="50" ry="34" fill="#7c3b1c" />
      <Fish colour="#b5672f" />
    </g>,
  ),
  羊肉泡馍: dish(
    'bowl',
    <g>
      <Chunks colour="#f6e2b8" count={13} size={14} radius={40} />
      <Chunks colour="#a8603c" count={4} size={20} radius={20} />
      <Strewn colour={green} count={6} />
    </g>,
    '#e8cfa0',
  ),
  猪肉炖粉条: dish(
    'iron',
    <g>
      <Noodles colour="#c9a58a" wide={6} />
      <Chunks colour="#d98a72" count={6} size={20} radius={32} />
      <Strewn colour={green} count={4} />
    </g>,
    '#8f5a38',
  ),
} satisfies Record<Title, Picture>;
