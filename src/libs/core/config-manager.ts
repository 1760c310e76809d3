/** Lays what the server configures over the framework's own settings. */
export class ConfigManager {
  static readonly instance = new ConfigManager();

  /** A value of the source replaces the target's whole value under that key. With null, some servers mean nothing. */
  addConfig(target: object, source: object | null | undefined): void {
    for (const key in source) {
      const value = source[key as keyof typeof source];
      if (value !== null) Object.assign(target, { [key]: value });
    }
  }
}
