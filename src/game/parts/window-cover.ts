/** Marks what lies over the whole window, such as black between two scenes: nobody zooms the picture behind it. */
import { Component, register } from '#engine';

export class WindowCover extends Component {}
register({ WindowCover });
