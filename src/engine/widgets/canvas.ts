/** The root of a scene's content: in the middle of the screen, and as large as what can be seen. */
import { Component } from '../component.ts';
import { register } from '../registry.ts';
import { view } from '../view.ts';

export class Canvas extends Component {
  override onLoad(): void {
    view.events.on('resize', this.fit, this);
    this.fit();
  }

  private fit(): void {
    const { visibleWidth, visibleHeight } = view;
    this.node.setPosition(visibleWidth / 2, visibleHeight / 2);
    this.node.setSize(visibleWidth, visibleHeight);
  }

  override onDestroy(): void {
    view.events.targetOff(this);
  }
}
register({ Canvas });
