/** The later it gets, the less anybody can be woken. */
import { Cropped, Letters, Person } from '#art';
import type { Element } from '#engine/jsx-runtime';

type Mood = 'serious' | 'furious' | 'doze';

/** He does not like noise, and even he gives in. */
const Founder = ({ mood, children }: { mood: Mood; children: string }) => (
  <g>
    <Cropped at={[1384, 194]} size={[232, 302]}>
      <Person look="oldMan" does={[mood]} seconds={1} height={640} shadow={false} at={[1500, 870]} />
    </Cropped>
    <Letters at={[1500, 525]} size={30} fill="#f3d588">
      {children}
    </Letters>
  </g>
);

const DeskNote = ({ children }: { children: string }) => (
  <Letters at={[2100, 1649]} size={22} fill="#6d432b">
    {children}
  </Letters>
);

export const tired: Record<string, Element> = {
  'founder-hushes': <Founder mood="serious">嘘——！</Founder>,
  'founder-scolds': <Founder mood="furious">谁在翻页</Founder>,
  'founder-sleeps': <Founder mood="doze">呼——呼</Founder>,
  'desk-softly': <DeskNote>请轻声叫醒</DeskNote>,
  'desk-loudly': <DeskNote>请大声叫醒</DeskNote>,
  'desk-tomorrow': <DeskNote>请明天再叫</DeskNote>,
};
