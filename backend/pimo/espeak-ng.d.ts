declare module 'espeak-ng' {
  /** Runs the synthesizer as its command line would, with a file system of its own. */
  const espeak: (wie: {
    arguments: string[]
    instantiateWasm: (imports: WebAssembly.Imports, fertig: (bereit: WebAssembly.Instance) => void) => object
  }) => Promise<{ FS: { readFile: (name: string) => Uint8Array } }>
  export default espeak
}
