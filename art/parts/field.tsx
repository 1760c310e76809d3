import { EditBox, Node, Sprite } from '#engine';
import { ink } from '../palette.ts';
import type { PartProps } from './part.ts';

interface FieldProps extends PartProps {
  placeholder: string;
  width?: number;
  maxLength: number;
  mode?: 'text' | 'password';
}

/** A box to write in; the component is on its child "text". */
export const Field = ({ placeholder, width = 500, maxLength, mode = 'text', children, ...node }: FieldProps) => (
  <Node {...node} size={[width, 84]}>
    <Sprite frame="input:white:120x84" type="sliced" />
    <Node name="text" size={[width - 48, 60]}>
      <EditBox placeholder={placeholder} mode={mode} maxLength={maxLength} size={34} color={ink} />
    </Node>
    {children}
  </Node>
);
