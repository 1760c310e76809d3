import { expect, test } from 'vitest';
import { Node, Prefab, ProgressBar, register, Sprite } from '#engine';
import { ProgressScene } from './progress-scene.ts';

class Start extends ProgressScene {
  last(): void {
    this.isLastStep = true;
  }
}
register({ Start });

test('the bar shows all steps as one way and never goes back', () => {
  const source = { frame: () => null, skeleton: () => null, data: () => null, clip: () => null };
  const tree = (
    <Node name="start">
      <Start progress="track" />
      <Node name="track">
        <ProgressBar bar="track/bar" />
        <Node name="bar">
          <Sprite />
        </Node>
      </Node>
    </Node>
  );
  const start = new Prefab('test', tree, source).instantiate().getComponent(Start)!;
  const moveTo = (value: number) => {
    start.setProgress('', value);
    return start.progress!.progress;
  };
  const shown = [0, 0.5, 0, 0.5, 0, 0.3, 0.9].map(moveTo);
  start.last();
  shown.push(...[0, 0.6, 1].map(moveTo));
  expect(shown).toEqual([...shown].sort((a, b) => a - b));
  expect([shown[1]! > 0.1, shown[6]! < 0.9, shown.at(-1)]).toEqual([true, true, 1]);
});
