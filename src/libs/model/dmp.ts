import { ModelBase } from '../core/model-base.ts';
import { vq } from '../facade/vq.ts';

export const DMPConfig = { ecpm: 10, reg: {}, active: {}, key: {} };

/** Gathers what the host's attribution report carries; what was added once stays in every later report. */
export class DMPModel extends ModelBase {
  private static made: DMPModel | undefined;
  static get instance(): DMPModel {
    DMPModel.made ??= new DMPModel();
    return DMPModel.made;
  }

  readonly reportData: Record<string, unknown> = {};

  addReportParam(params: object): void {
    Object.assign(this.reportData, params);
  }

  reportEvent(params: object, force: boolean): void {
    this.addReportParam({ ...params, reportType: force ? 0 : 1 });
    vq.reportEvent(this.reportData);
  }
}
