declare module 'virtual:bundles' {
  const importers: Record<string, (attempt?: number) => Promise<import('#engine/assets/manifest').BundleModule>>;
  export default importers;
  export const firstFiles: Record<string, () => import('#engine/assets/manifest').FirstFiles>;
}

/** Address of the font with the letters of all texts in the code. */
declare module 'virtual:font' {
  const url: string;
  export default url;
}
