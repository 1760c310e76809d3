/** A page of the diary: the day, two lines in a child's hand, and the picture that he has drawn to them. */
import { Cropped, Letters, type Picture, Prop, scene, sceneSize, spare } from '#art';
import type { Child } from '#engine/jsx-runtime';
import type { Entry } from '../diary.ts';
import { frame } from './frame.ts';

const ink = '#3f5f9c';
const LINE = 52;

const Rings = () => (
  <g fill="none" stroke="#a9adb8" stroke-width="7" stroke-linecap="round">
    {Array.from({ length: 20 }, (_, ring) => (
      <path d={`M4 ${ring * 62 - 120}q16-16 22 6`} />
    ))}
  </g>
);

export const Sheet = ({ children }: { children?: Child }) => (
  <g>
    <rect y={-spare} width={sceneSize.width} height={sceneSize.height} fill="#fffaec" />
    <path
      d={Array.from({ length: 24 }, (_, line) => `M0 ${line * LINE - 130}H750`).join('')}
      stroke="#cfe0ef"
      stroke-width="2.5"
    />
    {children}
    <Rings />
  </g>
);

export const page = ({ day, weather, text }: Entry, drawing: Child): Picture =>
  scene(
    <Sheet>
      <Letters at={[56, 48]} size={42} fill="#d9573f" anchor="start">
        {day}
      </Letters>
      <Prop art={weather} at={[232, 47]} size={58} />
      {text.map((line, index) => (
        <Letters at={[56, 104 + index * 50]} size={39} fill={ink} anchor="start">
          {line!}
        </Letters>
      ))}
      <g transform={`translate(${frame.x} ${frame.y})`}>
        <Cropped size={[frame.width, frame.height]} radius={26}>
          {drawing}
        </Cropped>
        <rect width={frame.width} height={frame.height} rx="26" fill="none" stroke="#e7a04b" stroke-width="8" />
      </g>
    </Sheet>,
  );
