import { Node, Sprite } from '#engine';
import { CircularRingGame } from '../rings/circular-ring-game.ts';
import { Paw } from '../rings/paw.ts';
import { type PawPlace, pawPlaces, placeOn, ringPlaces } from '../rings/places.ts';
import { Ring } from '../rings/ring.ts';
import { Background, Hand, Outcome, PageTitle } from '../shared/parts.tsx';

/** Its drawing has the gap on the right. */
const Hoop = ({ id }: { id: number }) => {
  const { at, radius, gap = 0, starts = 0, flies } = ringPlaces[id]!;
  return (
    <Node name={`${id}`} at={[...at]} angle={starts} size={[2 * radius, 2 * radius]}>
      <Ring flyDir={flies} />
      <Node name="face" angle={gap}>
        <Sprite frame={`minigame/rings/ring${id}`} />
      </Node>
    </Node>
  );
};

/** Its toes lie on the ring, and the arm comes out of the basket. */
const Held = ({ cat, ring, angle, at, reaches }: PawPlace) => (
  <Node name={`${cat} on ${ring}`} at={at} angle={reaches} anchor={[0.68, 0.5]}>
    <Paw cat={cat} ring={ring} angle={angle} />
    <Sprite frame={`minigame/rings/paw${cat}`} />
  </Node>
);

/** The baskets lie beneath the hoops. */
const order = [7, 8, 9, 10, 0, 1, 2, 3, 4, 5, 6];

export default (
  <Node name="circularRing_game" size={[722, 1050]}>
    <CircularRingGame />
    <Background art="rings/floor" />
    <Node name="circularRing_game_mask" at={[0, -48]}>
      <Node name="ringRoot">
        {order.map(id => (
          <Hoop id={id} />
        ))}
      </Node>
      <Node name="paws">
        {pawPlaces.map(place => (
          <Held {...place} />
        ))}
      </Node>
      {/* From the gap to the paw above it. */}
      <Hand way={[239, 212, 185, 158, 131, 105].map(degrees => placeOn(0, degrees))} seconds={1.4} />
    </Node>
    <PageTitle text="旋转圆圈，使所有圆圈解开" rule="rings/rule" />
    <Outcome name="win" text="全解开了！" says="猫：我才刚按热乎……" art="cat-with-wry-smile" />
  </Node>
);
