const zufall = () => Math.random().toString(36).slice(2)

/** A name that nothing else has, for what is made here and may be sent more than once. */
export const neuerName = () => `${Date.now().toString(36)}-${zufall()}${zufall()}`
