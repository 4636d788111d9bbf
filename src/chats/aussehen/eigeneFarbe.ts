/** A colour that the member has mixed, instead of one on offer: "#8b3dff". */
export const istEigeneFarbe = (wert: string): boolean => /^#[0-9a-f]{6}$/i.test(wert)
