export interface Kennwort {
  salz: string
  hash: string
}

/** Goes by mail, and lets its reader set a new password, once. */
export interface Link {
  mitglied: string
  bis: number
}
