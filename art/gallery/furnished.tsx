/** Rooms with things in them: how floor, wall, furniture and light go together. */
import type { Element } from '#engine/jsx-runtime';
import { Person } from '../people/still.tsx';
import { Prop } from '../props.tsx';
import {
  CarSeats,
  Corridor,
  Country,
  Darkness,
  Garden,
  Glow,
  Hut,
  LightCone,
  Room,
  Street,
  WindowLight,
} from '../rooms/index.ts';

/**
 * The sheet of furnished rooms shrinks this by 0.6 to exactly 450 by 552 and crops there, so a
 * change here needs the same change in that sheet.
 */
const size = { width: 750, height: 920 };

/**
 * The keys are the titles on the sheet, in this order. The values are functions, so nothing is
 * drawn until the sheet is asked for. Within a scene the things are listed from back to front,
 * since SVG paints later ones over earlier ones.
 */
export const furnished: Record<string, () => Element> = {
  // The curtains follow the window they hang over, and the window's light comes before the table
  // and the bed, so that it lies behind them. The lamp follows its table for the same reason.
  bedroom: () => (
    <Room place="bedroom" {...size}>
      <Prop art="window-day" at={[330, 220]} />
      <Prop art="open-curtains" at={[330, 230]} />
      <Prop art="framed-picture" at={[620, 180]} size={120} />
      <Prop art="wardrobe" stands={[130, 640]} />
      <WindowLight at={[380, 640]} width={200} height={180} />
      <Prop art="bedside-table" stands={[330, 640]} />
      <Prop art="table-lamp" at={[330, 450]} />
      <Prop art="double-bed" stands={[545, 690]} />
      <Prop art="rug" at={[350, 820]} />
      <Prop art="teddy-bear" stands={[200, 820]} size={110} />
    </Room>
  ),
  'living room at night': () => (
    <Room place="living-room" night {...size}>
      <Prop art="window-night" at={[220, 230]} colour="#8c7a78" />
      <Prop art="bookcase" stands={[610, 620]} tint="#1d2452" tinted={0.35} />
      <Prop art="sofa" stands={[300, 680]} tint="#1d2452" tinted={0.35} />
      <Prop art="rug" at={[370, 800]} colour="#7c4a7a" />
      <Darkness strength={0.3} spots={[{ at: [520, 420], radius: 300 }]} />
      <Prop art="floor-lamp" stands={[520, 700]} />
      <Glow at={[520, 430]} radius={260} />
    </Room>
  ),
  kitchen: () => (
    <Room place="kitchen" {...size}>
      <Prop art="wall-cabinet" at={[180, 120]} />
      <Prop art="window-day" at={[470, 190]} size={[200, 240]} />
      <Prop art="fridge" stands={[650, 630]} />
      <Prop art="kitchen-counter" stands={[200, 630]} />
      <Prop art="kitchen-sink" stands={[466, 630]} />
      <Prop art="rice-cooker" at={[90, 390]} />
      <Prop art="microwave" at={[260, 392]} />
      <Prop art="dining-table" stands={[370, 850]} />
      <Prop art="steaming-bowl" at={[300, 650]} size={90} />
      <Prop art="teapot" at={[430, 650]} size={90} />
    </Room>
  ),
  // The bed's foot is 30 lower than that of the drip stand, so it counts as nearer and is painted
  // later.
  ward: () => (
    <Room place="ward" {...size}>
      <Prop art="window-rain" at={[360, 210]} />
      <Prop art="screen-curtain" at={[120, 320]} size={[280, 420]} />
      <Prop art="ward-door" stands={[640, 590]} />
      <Prop art="drip-stand" stands={[130, 680]} />
      <Prop art="hospital-bed" stands={[330, 710]} />
      <Prop art="bouquet" at={[590, 640]} size={100} />
    </Room>
  ),
  // The chair shares its x with the first desk and comes before it, so the desk stands in front.
  // The two desks of the nearer row stand between those behind, and have a size of their own.
  classroom: () => (
    <Room place="classroom" {...size}>
      <Prop art="blackboard" at={[375, 210]} />
      <Prop art="mantelpiece-clock" at={[680, 110]} size={70} />
      <Prop art="school-chair" stands={[150, 650]} />
      <Prop art="school-desk" stands={[150, 690]} />
      <Prop art="school-desk" stands={[380, 690]} />
      <Prop art="school-desk" stands={[610, 690]} />
      <Prop art="school-desk" stands={[260, 850]} size={[230, 180]} />
      <Prop art="school-desk" stands={[540, 850]} size={[230, 180]} />
    </Room>
  ),
  // Order makes the light here: the darkness goes over door, web and locker, while lamp and cone
  // come after it and are not dimmed. Lamp, cone and the spot in the darkness share x 375 and must
  // move together.
  cellar: () => (
    <Room place="cellar" {...size}>
      <Prop art="security-door" stands={[600, 590]} />
      <Prop art="spider-web" at={[70, 70]} size={130} />
      <Prop art="locker" stands={[130, 630]} colour="#6a7d74" />
      <Darkness strength={0.45} spots={[{ at: [375, 700], radius: 330 }]} />
      <Prop art="ceiling-lamp" at={[375, 95]} colour="#7d8a86" />
      <LightCone at={[375, 190]} width={460} height={560} strength={0.5} />
    </Room>
  ),
  // The taxi has the lowest foot line, 880, and so comes last, in front of lamp and shelter.
  street: () => (
    <Street {...size}>
      <Prop art="street-lamp" stands={[90, 640]} />
      <Prop art="bus-shelter" stands={[480, 660]} size={[330, 300]} />
      <Prop art="taxi" stands={[360, 880]} size={260} />
    </Street>
  ),
  'street at night': () => (
    <Street {...size} weather="night">
      <Prop art="street-lamp" stands={[90, 640]} />
      <Glow at={[150, 210]} radius={200} />
    </Street>
  ),
  // The foot lines grow down the list, 570, 640, 740, 830: what stands lower is nearer and is
  // painted later. Something new belongs where its foot line fits.
  garden: () => (
    <Garden {...size}>
      <Prop art="fence" stands={[180, 570]} />
      <Prop art="flower-bed" stands={[580, 640]} />
      <Prop art="park-bench" stands={[200, 740]} />
      <Prop art="bush" stands={[620, 830]} />
    </Garden>
  ),
  'country in the evening': () => <Country {...size} weather="evening" />,
  'street in the rain': () => <Street {...size} weather="rain" />,
  hotel: () => (
    <Room place="hotel" {...size}>
      <Prop art="lift-doors" stands={[230, 590]} />
      <Prop art="wooden-door" stands={[590, 590]} colour="#8f5636" />
      <Prop art="potted-plant" stands={[420, 640]} size={150} />
    </Room>
  ),
  // The mat shares x 375 with the door, and the key board shares x 120 with the shoe cabinet, so
  // each pair has to be moved together.
  entrance: () => (
    <Room place="entrance" {...size}>
      <Prop art="security-door" stands={[375, 572]} />
      <Prop art="doormat" at={[375, 640]} />
      <Prop art="shoe-cabinet" stands={[120, 600]} />
      <Prop art="key-board" at={[120, 330]} />
      <Prop art="light-switch" at={[530, 380]} />
      <Prop art="closed-umbrella" stands={[640, 600]} size={130} />
    </Room>
  ),
  // Mirror and washbasin share x 590, one above the other.
  lavatory: () => (
    <Room place="lavatory" {...size}>
      <Prop art="cabin-door" stands={[120, 580]} />
      <Prop art="cabin-door" stands={[330, 580]} />
      <Prop art="bathroom-mirror" at={[590, 230]} />
      <Prop art="washbasin" stands={[590, 610]} />
      <Prop art="mop" stands={[460, 600]} />
    </Room>
  ),
  // Takes no size from here; the sheet still crops it to the same 750 by 920.
  corridor: () => <Corridor lamp={2} />,
  // The hut gets neither size nor children, so a group holds both, and the things are placed in
  // the scene's own coordinates. The hut must stay first, or it would be painted over its holes,
  // board and stove.
  hut: () => (
    <g>
      <Hut />
      <Prop art="wall-hole" at={[250, 200]} />
      <Prop art="wall-hole" at={[520, 420]} size={100} />
      <Prop art="nailed-board" at={[520, 150]} />
      <Prop art="iron-stove" stands={[650, 650]} />
      <Prop art="straw-heap" stands={[190, 720]} />
    </g>
  ),
  'car, from its seats': () => (
    <g>
      <CarSeats />
      <Person look="boy" does="drive" height={600} at={[205, 1010]} />
      <Person look="girl" does={['sit', 'happy']} height={580} at={[545, 1010]} />
      <Prop art="dashboard" at={[375, 860]} />
      <Prop art="steering-wheel" at={[205, 800]} size={[220, 180]} />
    </g>
  ),
  'car, from outside': () => (
    <Street {...size}>
      <g transform="translate(60 560)">
        <Prop art="car-inside" at={[318, 115]} />
        <Person look="boy" does="drive" height={200} at={[370, 202]} />
        <Prop art="car-body" at={[318, 115]} />
        <Prop art="car-wheel" at={[140, 210]} />
        <Prop art="car-wheel" at={[500, 210]} />
      </g>
    </Street>
  ),
};
