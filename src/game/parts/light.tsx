/** Light for scenes whose rooms are drawn bright: see "Light" in docs/figures.md. */
import type { PartProps, Size } from '#art/parts/part';
import { type LightName, type LightSpot, lightNamed } from '#art/rooms/lights';
import { sceneSize } from '#art/rooms/scene';
import { Blend, CastShadow, LightMap, Node, Sprite } from '#engine';
import { InLight } from '../light/in-light.ts';
import { SceneLight } from '../light/scene-light.ts';
import { inScene } from './find-scene.tsx';

/** A little more than the scene, since a soft picture ends softly. */
const whole: Size = [sceneSize.width + 40, sceneSize.height + 40];

type Place = [x: number, y: number];

interface ShadeProps extends PartProps {
  light: LightName;
  /** Others that the scene changes to. */
  later?: readonly LightName[];
  /** Where the lamp, the door or the fire is, if not where the light has it; `sources` tells it of the later ones. */
  source?: Place;
  sources?: { [Name in LightName]?: Place };
  /** Skeletons that throw a shadow, by the names of their nodes. Below a node with opacity 0 only the shadow is seen. */
  shadows?: readonly string[];
}

/** Lies on the room and what stands in it, and below people, clues and bubbles; `children` are lights of the scene's own. */
export const Shade = ({ light, later = [], shadows = [], children, ...more }: ShadeProps) => {
  const { source, sources = {}, ...node } = more;
  const sourceOf = (name: LightName) => (name === light ? source : sources[name]);
  const names = [...new Set([light, ...later])];
  return (
    <Node name="light" {...node}>
      <SceneLight light={light} />
      <Node name="map" size={whole}>
        <LightMap />
        <Plain name="black" colour="#000000" />
        <Node name="spots">
          {names.map(name => (
            <Node name={name}>
              {placed(name, sourceOf(name)).map(spot => (
                <Light {...spot} />
              ))}
            </Node>
          ))}
        </Node>
        {children}
        {shadows.map(name => (
          <Node name="shadow">
            <CastShadow of={name} />
          </Node>
        ))}
        <Node name="dark">
          <Blend />
          {names.map(name => (
            <Plain name={name} colour={lightNamed(name).dark} />
          ))}
        </Node>
      </Node>
      <Node name="haze">
        <Blend mode="screen" />
        {names.map(name => (
          <Haze name={name} source={sourceOf(name)} />
        ))}
      </Node>
    </Node>
  );
};

const Plain = ({ name, colour }: { name: string; colour: string }) => (
  <Node name={name} size={whole} color={colour}>
    <Sprite frame="plain:white" type="sliced" />
  </Node>
);

interface LightProps extends PartProps {
  shape: LightSpot['shape'];
  size: Size;
  colour: string;
}

/** One light in a `<Shade>`. */
export const Light = ({ shape, colour, ...node }: LightProps) => (
  <Node {...node} color={colour}>
    <Blend />
    <Sprite frame={`light:${shape}`} />
  </Node>
);

const at = inScene();

/** From the place that a light has by itself to the one that it has in this scene. */
function moved(name: LightName, [x, y]: readonly [number, number], source?: Place): Place {
  const place = at(x, y);
  if (!source) return place;
  const own = at(...(lightNamed(name).spots[0]!.at as Place));
  return [place[0] + source[0] - own[0], place[1] + source[1] - own[1]];
}

const placed = (name: LightName, source?: Place) =>
  lightNamed(name).spots.map(({ at, size, ...spot }) => ({
    ...spot,
    at: moved(name, at, source),
    size: [...size] as Size,
  }));

const Haze = ({ name, source }: { name: LightName; source?: Place }) => {
  const { haze } = lightNamed(name);
  return (
    <Node name={name}>
      {haze && (
        <Node name="air" at={moved(name, haze.at, source)} size={[...haze.size]} color={haze.colour}>
          <Sprite frame="light:pool" />
        </Node>
      )}
    </Node>
  );
};

/** People in the light of their scene, each of them a child; or with `clues` the things to find there. */
export const Lit = ({ clues = false, children, ...node }: PartProps & { clues?: boolean }) => (
  <Node {...node}>
    <InLight as={clues ? 'clues' : 'people'} />
    {children}
  </Node>
);
