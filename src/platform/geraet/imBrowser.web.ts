export const IM_BROWSER: boolean = true
