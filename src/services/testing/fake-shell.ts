import type { NativeShell } from '../bridge/index.ts';

export interface ShellCall {
  className: string;
  /** The method with its signature on Android, the selector on iOS. */
  name: string;
  args: unknown[];
}

const isOfType: Record<string, (value: unknown) => boolean> = {
  I: Number.isInteger,
  F: value => typeof value === 'number',
  Z: value => typeof value === 'boolean',
  L: value => typeof value === 'string',
};

/** Records what the game asks of the native shell, and refuses arguments of a wrong type. */
export class FakeShell implements NativeShell {
  calls: ShellCall[] = [];
  /** Results by method or selector name. */
  results: Record<string, unknown> = {};

  callStaticMethod(className: string, method: string, signature: string, ...args: unknown[]): unknown {
    const types = signature.slice(1, signature.indexOf(')')).match(/L[^;]+;|[IFZ]/g) ?? [];
    if (types.length !== args.length || !types.every((type, index) => isOfType[type[0]](args[index]))) {
      throw new Error(`${method}${signature} got ${JSON.stringify(args)}`);
    }
    return this.call(className, method, method + signature, args);
  }

  callClassMethod(className: string, selector: string, ...args: unknown[]): unknown {
    return this.call(className, selector, selector, args);
  }

  private call(className: string, result: string, name: string, args: unknown[]): unknown {
    this.calls.push({ className, name, args });
    return this.results[result];
  }

  get last(): ShellCall | undefined {
    return this.calls.at(-1);
  }
}
