export const MISCHT: boolean = true
