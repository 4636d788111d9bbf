import { DEMO } from './demo'

/** Easy to remember for whoever tries the app: "LEA24", and "ELIFPRO" for a promoter. */
export const demoCodes = () => ({
  f: Object.fromEntries(DEMO.map(({ id }) => [`${id.toUpperCase()}24`, id])),
  p: Object.fromEntries(['elif', 'beat'].map((id) => [`${id.toUpperCase()}PRO`, id])),
})
