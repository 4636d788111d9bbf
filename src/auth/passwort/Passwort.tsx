import { PasswortBildschirm } from './PasswortBildschirm'

/** For who has forgotten it. */
export const Passwort = () => <PasswortBildschirm />

/** For members who are signed in. */
export const PasswortAendern = () => <PasswortBildschirm aendern />
