import { beforeEach, describe, expect, test } from 'vitest';
import { Component, director, loop, Node, register, tween } from '#engine';

const log: string[] = [];

class Recorder extends Component {
  override onLoad() {
    log.push(`load ${this.node.name}`);
  }
  override onEnable() {
    log.push(`enable ${this.node.name}`);
  }
  override start() {
    log.push(`start ${this.node.name}`);
  }
  override onDisable() {
    log.push(`disable ${this.node.name}`);
  }
  override onDestroy() {
    log.push(`destroy ${this.node.name}`);
  }
}
register({ Recorder });

const recorded = (name: string, parent?: Node): Node => {
  const node = new Node(name);
  node.addComponent(Recorder);
  parent?.addChild(node);
  return node;
};

beforeEach(() => {
  director.runScene('test', new Node());
  log.length = 0;
});

describe('life', () => {
  test('hooks wait until the node is active in the scene, and run parents first', () => {
    const outer = recorded('outer');
    recorded('inner', outer);
    const hidden = recorded('hidden', outer);
    hidden.active = false;
    expect(log).toEqual([]);

    director.scene.addChild(outer);
    expect(log).toEqual(['load outer', 'load inner', 'enable outer', 'enable inner']);

    loop.step();
    hidden.active = true;
    expect(log.slice(4)).toEqual(['start outer', 'start inner', 'load hidden', 'enable hidden']);
  });

  test('a component added to an active node loads at once', () => {
    const node = director.scene.addChild(new Node('late'));
    node.addComponent(Recorder);
    expect(log).toEqual(['load late', 'enable late']);
  });

  test('moving within the scene hides nothing; leaving it does, and destroying ends everything below', () => {
    const outer = recorded('outer', director.scene);
    const inner = recorded('inner', outer);
    log.length = 0;
    inner.setParent(director.scene);
    inner.setParent(outer);
    expect(log).toEqual([]);

    outer.removeFromParent();
    expect(log).toEqual(['disable outer', 'disable inner']);
    outer.destroy();
    expect(log.slice(2)).toEqual(['destroy outer', 'destroy inner']);
    expect([outer.isValid, inner.isValid]).toEqual([false, false]);
  });

  test('a late step may still move, scale and rehang a node that is gone', () => {
    const node = recorded('gone', director.scene);
    node.destroy();
    node.setPosition(3, 4);
    node.scale = 2;
    director.scene.addChild(node);
    expect(director.scene.children).toEqual([]);
  });
});

describe('space', () => {
  test('places and boxes go through turned, scaled and hidden parents', () => {
    const parent = director.scene.addChild(new Node('parent'));
    parent.setPosition(100, 200);
    parent.angle = 90;
    parent.scale = 2;
    parent.active = false;
    const child = parent.addChild(new Node('child'));
    child.setSize(10, 20);
    child.setPosition(30, 0);

    expect(child.worldPosition().x).toBeCloseTo(100);
    expect(child.worldPosition().y).toBeCloseTo(260);
    const box = child.worldBox();
    expect([box.x, box.y, box.width, box.height].map(Math.round)).toEqual([80, 250, 40, 20]);
    expect(child.toLocal(child.toWorld({ x: 3, y: 4 })).x).toBeCloseTo(3);
  });

  test('children draw by z-index, then in the order in which they came, above what the node draws itself', () => {
    const parent = new Node();
    const names = () => parent.children.map(child => child.name).join('');
    for (const name of 'abc') parent.addChild(new Node(name));
    const { content } = parent;
    parent.child('a')!.zIndex = 3;
    expect(names()).toBe('bca');
    parent.child('a')!.zIndex = 0;
    expect(names()).toBe('abc');
    parent.child('c')!.siblingIndex = 0;
    expect(names()).toBe('cab');
    expect(parent.view.children).toEqual([content, ...parent.children.map(child => child.view)]);
  });
});

describe('time', () => {
  const seconds = (amount: number) => {
    for (let frame = 0; frame < Math.round(amount * 59); frame++) loop.step();
  };

  test('timers stand still while their node is hidden, replace themselves, and can be cancelled by each other', () => {
    const node = recorded('timed', director.scene);
    const component = node.getComponent(Recorder)!;
    const ticks: string[] = [];
    const second = () => ticks.push('second');
    component.schedule(() => ticks.push('tick'), 1);
    component.scheduleOnce(() => component.unschedule(second), 2);
    component.scheduleOnce(second, 1);
    component.scheduleOnce(second, 2);
    seconds(1.5);
    node.active = false;
    seconds(5);
    node.active = true;
    seconds(0.6);
    expect(ticks).toEqual(['tick', 'tick']);
  });

  test('what a frame brings in starts before its first update, and its timers run from the next frame on', () => {
    const calls: string[] = [];
    class Late extends Component {
      override start() {
        calls.push('start');
        this.scheduleOnce(this.again);
      }
      override update() {
        calls.push('update');
      }
      private again() {
        calls.push('timer');
        this.scheduleOnce(this.again);
      }
    }
    class Maker extends Component {
      override update() {
        this.node.addComponent(Late);
        this.destroy();
      }
    }
    director.scene.addChild(new Node()).addComponent(Maker);
    for (let frame = 0; frame < 4; frame++) loop.step();
    expect(calls).toEqual(['start', 'update', 'update', 'timer', 'update', 'timer']);
  });

  test('a slow frame is made up for, a long absence is not', () => {
    const before = loop.frames;
    loop.advance(2 / 59 + 0.001);
    expect(loop.frames - before).toBe(2);
    loop.advance(60);
    expect(loop.frames - before).toBe(5);
  });

  test('pausing stops timers and tweens, except below a node that ignores it', () => {
    const frozen = director.scene.addChild(new Node());
    const lively = director.scene.addChild(new Node());
    lively.ignoresPause = true;
    for (const node of [frozen, lively]) tween(node).to(1, { x: 10 }).start();
    loop.pause();
    seconds(2);
    loop.resume();
    expect([frozen.x, lively.x]).toEqual([0, 10]);
  });

  test('a running tween can change its speed', () => {
    const node = director.scene.addChild(new Node());
    const drive = tween(node).to(4, { x: 100 }).start();
    seconds(1);
    drive.speed = 2;
    seconds(1);
    expect(node.x).toBeCloseTo(75);
    drive.speed = 0;
    seconds(5);
    expect(node.x).toBeCloseTo(75);
  });

  test('steps without time pass at once, ends are exact, and stopping inside a step ends the rest', async () => {
    const node = director.scene.addChild(new Node());
    node.opacity = 0;
    const calls: string[] = [];
    const done = tween(node)
      .to(0, { x: 5 })
      .to(0.3, { opacity: 255 }, { easing: 'backOut' })
      .call(() => calls.push('shown'))
      .by(undefined, { x: 5 })
      .run();
    expect(node.x).toBe(0);
    loop.step();
    expect(node.x).toBe(5);
    seconds(0.3);
    expect([node.opacity, node.x, await done]).toEqual([255, 10, true]);

    const stopped = tween(node)
      .call(() => stopped.stop())
      .call(() => calls.push('never'))
      .start();
    loop.step();
    const ended = tween(node)
      .call(() => node.destroy())
      .call(() => calls.push('after its end'))
      .run();
    seconds(1);
    expect([calls, await ended]).toEqual([['shown'], false]);
  });
});
