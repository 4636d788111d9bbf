/** "/me/partner-verbindung": the partner access that a member has linked with their own account. */
export interface PartnerVerbindung {
  verbunden: boolean
  email?: string
  betriebe?: { id: string; name: string; ort?: string }[]
}

/** POST "/me/partner-verbindung". */
export interface PartnerAnmeldung {
  email: string
  passwort: string
  /** To stay signed in there; the app never asks for it. */
  behalten: boolean
}
