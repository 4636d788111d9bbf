export interface Kennwort {
  salz: string
  hash: string
}

/** Goes by mail, and lets its reader set a new password, once. */
export interface Link {
  mitglied: string
  /** The address to which it went. */
  an: string
  bis: number
}
