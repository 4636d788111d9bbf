/** Two accounts that may become one. */
export interface Angebot {
  wer: string
  anderes: string
  /** The member has proved this number, which the other account holds. */
  nummer?: string
  /** We asked, without the member having typed anything of the other account. */
  gefragt?: boolean
  /** A yes needs the code that went to the other account's address. */
  code: boolean
  /** It has no address: a yes needs its first name. */
  vorname?: boolean
  bis: number
}

/** What makes a full account of one for chatting, once the address is proved. */
export interface Ergaenzung {
  email: string
  geburtsdatum: string
  geschlecht: string
  land: string
  bis: number
}
