export const zweistellig = (zahl: number | string) => String(zahl).padStart(2, '0')
