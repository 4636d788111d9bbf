/**
 * Limits that fields and the back end keep to alike, where more than one subsystem has them. The others stand in the
 * `grenzen.ts` of theirs.
 */

/** From this age on one may join. Texts say it too. */
export const MINDESTALTER = 18

/** What a person is called, and what a room or a group is. */
export const NAME_MAX = 40
export const RAUMNAME_MAX = 60

/** What somebody plans, by themselves, with their room or with Pimo. */
export const TITEL_MIN = 3
export const TITEL_MAX = 120
export const TREFFPUNKT_MAX = 160
export const PLAETZE_MAX = 200

/** The largest group that comes to a business. */
export const PERSONEN_MAX = 60
