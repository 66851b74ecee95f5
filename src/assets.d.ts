/** A packaged file: a number on the phone; the browser's bundle has its address instead. */
declare module '*.png' {
  const source: number;
  export default source;
}
declare module '*.mp4' {
  const source: number;
  export default source;
}
declare module '*.ttf' {
  const source: number;
  export default source;
}
declare module '*.jpg' {
  const source: number;
  export default source;
}
declare module '*.wav' {
  const source: number;
  export default source;
}
