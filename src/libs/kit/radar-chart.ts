/** Several sets of values over the same axes. The first axis points up, the others follow clockwise. */
import { Graphics, type Point, register } from '#engine';
import { Component } from '#engine/component';
import { optionalRef } from '#engine/references';
import { properties } from '#engine/widgets/properties';
import type { Color } from '#engine/widgets/text/style';

export class RadarChart extends Component {
  /** Bears the drawing; the chart's own node when left out. */
  target = optionalRef(Graphics);

  declare axisLength: number;
  declare axes: number;
  /** Rings of the grid. */
  declare axisScales: number;
  declare drawAxes: boolean;
  declare gridLineWidth: number;
  declare innerGridLineWidth: number;
  declare gridLineColor: Color;
  declare gridFillColor: Color;
  /** A text for each set: numbers from 0 to 1 between commas, one for each axis. Missing ones are 0. */
  declare dataValuesStrings: string[];
  declare dataLineWidths: number[];
  declare dataLineColors: Color[];
  declare dataFillColors: Color[];
  /** Of the dots at the corners; the line's when left out. */
  declare dataJoinColors: Color[];
  declare drawDataJoin: boolean;

  private _curDatas: number[][] = [];

  get curDatas(): readonly (readonly number[])[] {
    return this._curDatas;
  }

  private get graphics(): Graphics | null {
    return this.target ?? this.node.getComponent(Graphics);
  }

  override onFilled(): void {
    this.drawWithProperties();
  }

  onChange(): void {
    this.drawWithProperties();
  }

  drawWithProperties(): void {
    const read = (text: string) => Array.from({ length: this.axes }, (_, axis) => Number(text.split(',')[axis]) || 0);
    this._curDatas = this.dataValuesStrings.map(read);
    this.graphics?.clear();
    this.drawGrid();
    for (const [index, values] of this._curDatas.entries()) this.drawData(values, index);
  }

  private pointOn(axis: number, share: number): Point {
    const angle = (axis / this.axes) * 2 * Math.PI;
    const length = share * this.axisLength;
    return { x: length * Math.sin(angle), y: length * Math.cos(angle) };
  }

  private outline(values: readonly number[]): Graphics {
    const graphics = this.graphics!;
    for (const [axis, value] of values.entries()) {
      const { x, y } = this.pointOn(axis, value);
      if (axis) graphics.lineTo(x, y);
      else graphics.moveTo(x, y);
    }
    return graphics.close();
  }

  private drawGrid(): void {
    const { graphics, axes, axisScales } = this;
    if (!graphics) return;
    graphics.strokeColor = this.gridLineColor;
    graphics.fillColor = this.gridFillColor;
    for (let ring = axisScales; ring > 0; ring--) {
      const isOuter = ring === axisScales;
      const corners = Array<number>(axes).fill(ring / axisScales);
      if (isOuter) this.outline(corners).fill();
      graphics.lineWidth = isOuter ? this.gridLineWidth : this.innerGridLineWidth;
      this.outline(corners).stroke();
    }
    if (!this.drawAxes) return;
    graphics.lineWidth = this.innerGridLineWidth;
    for (let axis = 0; axis < axes; axis++) {
      const { x, y } = this.pointOn(axis, 1);
      graphics.moveTo(0, 0).lineTo(x, y).stroke();
    }
  }

  private drawData(values: readonly number[], index: number): void {
    const { graphics } = this;
    if (!graphics) return;
    const color = this.dataLineColors[index] ?? this.gridLineColor;
    graphics.lineWidth = this.dataLineWidths[index] ?? this.gridLineWidth;
    graphics.strokeColor = color;
    graphics.fillColor = this.dataFillColors[index] ?? 'transparent';
    this.outline(values).fill();
    this.outline(values).stroke();
    if (!this.drawDataJoin) return;
    graphics.fillColor = this.dataJoinColors[index] ?? color;
    for (const [axis, value] of values.entries()) {
      const { x, y } = this.pointOn(axis, value);
      graphics.circle(x, y, graphics.lineWidth).fill();
    }
  }
}
properties(RadarChart, {
  axisLength: 200,
  axes: 6,
  axisScales: 3,
  drawAxes: true,
  gridLineWidth: 4,
  innerGridLineWidth: 4,
  gridLineColor: 0x808080,
  gridFillColor: '#64646464',
  dataValuesStrings: ['0.8,0.5,0.6,0.5,0.8,0.6', '0.5,0.9,0.5,0.8,0.5,0.9'],
  dataLineWidths: [5, 5],
  dataLineColors: [0x0000ff, 0xff0000],
  dataFillColors: ['#7878b464', '#b4787864'],
  dataJoinColors: [],
  drawDataJoin: true,
});
register({ RadarChart });
