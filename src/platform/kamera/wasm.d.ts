declare module '*.wasm' {
  /** As a text it is its address in the built app. */
  const datei: { toString(): string }
  export default datei
}
