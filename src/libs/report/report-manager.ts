/** Facts about this run of the game (the last screen, memory warnings, levels passed), saved with the player's data. */
import { VQHttp } from '../net/vq-http.ts';

const PREFIX = 'report';
/** A list of values that is longer takes no more. */
const LONGEST_LIST = 50;

export class ReportManager {
  private static made: ReportManager | undefined;
  static get instance(): ReportManager {
    ReportManager.made ??= new ReportManager();
    return ReportManager.made;
  }

  /** Until the player's data is here, reports go nowhere. */
  private record: Record<string, unknown> | null = null;

  /** Takes the record itself, not a copy. */
  initData(record: Record<string, unknown>): void {
    this.record = record;
  }

  /** Adds to a number. */
  addReportNum(key: string, amount = 1, now = false): void {
    this.change(key, now, (old = 0) => (old as number) + amount);
  }

  /** Adds to a list of values, each followed by a comma. */
  addReportValue(key: string, value: unknown, now = false): void {
    const list = String(this.record?.[PREFIX + key] ?? '');
    if (list.length <= LONGEST_LIST) this.change(key, now, () => `${list}${value},`);
  }

  /** Replaces the value. */
  reportEvent(key: string, value: unknown, now = false): void {
    this.change(key, now, () => value);
  }

  /** Several at once: each saving takes a while. */
  reportEvents(values: Record<string, unknown>): void {
    if (!this.record) return;
    for (const [key, value] of Object.entries(values)) this.record[PREFIX + key] = value;
    this.save(false);
  }

  private change(key: string, now: boolean, next: (old: unknown) => unknown): void {
    if (!this.record) return;
    this.record[PREFIX + key] = next(this.record[PREFIX + key]);
    this.save(now);
  }

  save(now: boolean): void {
    if (this.record) VQHttp.instance.saveUserData('clientReport', this.record, now);
  }
}
