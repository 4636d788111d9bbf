export const TEAMROLLEN = ['owner', 'superadmin', 'admin', 'fuehrung', 'intern', 'vertrieb'] as const

export type Teamrolle = (typeof TEAMROLLEN)[number]
