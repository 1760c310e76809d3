/** On a level's picture that is drawn with spare ceiling and floor: so much in its middle has to be seen. */
import { Component, register } from '#engine';

export class MiddlePart extends Component {
  height = 0;
}
register({ MiddlePart });
