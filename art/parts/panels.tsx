import { Label, Node, ProgressBar, Sprite, Widget } from '#engine';
import type { ControlStyle } from '../controls/index.ts';
import { colours, darker } from '../palette.ts';
import type { PartProps, Size } from './part.ts';

/** Stretches the node in which it lies over its parent. */
export const Fill = () => <Widget left={0} right={0} top={0} bottom={0} />;

interface PanelProps extends PartProps {
  size: Size;
  colour?: ControlStyle<'panel'>;
}

/** A sheet with a thick edge; all sizes share one small picture. */
export const Panel = ({ colour = 'cream', size, children, ...node }: PanelProps) => (
  <Node {...node} size={size}>
    <Sprite
      frame={Math.min(...size) < 120 ? `panel:${colour}:${size.join('x')}` : `panel:${colour}:120`}
      type="sliced"
    />
    {children}
  </Node>
);

interface RibbonProps extends PartProps {
  text: string;
  colour?: ControlStyle<'ribbon'>;
  size?: Size;
}

/** Ribbons of nearly the same width share a picture, whose seams are hardly stretched. */
const RIBBON_STEP = 100;

/** The title of a panel on a folded ribbon; its words are on the child "label". */
export const Ribbon = ({ text, colour = 'red', size = [560, 116], children, ...node }: RibbonProps) => {
  const [width, height] = size;
  const drawnWidth = Math.round(width / RIBBON_STEP) * RIBBON_STEP;
  return (
    <Node {...node} size={size}>
      <Sprite frame={`ribbon:${colour}:${drawnWidth}x${height}`} type="sliced" />
      <Node name="label" at={[0, height * 0.09]} size={[width - 190, height * 0.74]}>
        <Label
          text={text}
          size={height * 0.52}
          edgeWidth={height * 0.05}
          edgeColor={darker(colours[colour], 0.5)}
          overflow="shrink"
          wrap={false}
        />
      </Node>
      {children}
    </Node>
  );
};

interface ProgressProps extends PartProps {
  size?: Size;
  colour?: ControlStyle<'progress-fill'>;
  /** 0 to 1. */
  progress?: number;
}

/** A progress bar: the component sits on the node itself, the moving part is its child "bar". */
export const Progress = ({ name = 'progress', size = [480, 40], colour = 'green', ...more }: ProgressProps) => {
  const { progress = 0, children, ...node } = more;
  const [width, height] = size;
  return (
    <Node {...node} name={name} size={size}>
      <Sprite frame={`progress-track:brown:${height * 2}x${height}`} type="sliced" />
      <ProgressBar bar={`${name}/bar`} progress={progress} />
      <Node name="bar" at={[6 - width / 2, 0]} anchor={[0, 0.5]} size={[width - 12, height - 12]}>
        <Sprite frame={`progress-fill:${colour}:${(height - 12) * 2}x${height - 12}`} type="sliced" />
      </Node>
      {children}
    </Node>
  );
};
