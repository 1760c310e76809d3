/** In the answer picture the node's box is circled; in play nobody sees it. */
import { Component, register } from '#engine';

export class AnswerMark extends Component {
  /** Where the thing has to be moved, as a place in the same node. An arrow points there. */
  to: [x: number, y: number] | null = null;
}
register({ AnswerMark });
