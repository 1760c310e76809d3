declare module 'espeak-ng' {
  interface FileSystem {
    readFile(path: string): Uint8Array;
    writeFile(path: string, content: string): void;
  }

  interface Program {
    FS: FileSystem;
  }

  /** Runs the speech program once with the arguments, in a file system of its own. */
  export default function run(options: {
    arguments: string[];
    /** Hands over the compiled program instead of having it read and compiled again. */
    instantiateWasm?(
      imports: WebAssembly.Imports,
      ready: (instance: WebAssembly.Instance, module: WebAssembly.Module) => void,
    ): object;
    onRuntimeInitialized?(this: Program): void;
    print?(line: string): void;
    printErr?(line: string): void;
  }): Promise<Program>;
}
