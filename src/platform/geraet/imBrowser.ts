export const IM_BROWSER: boolean = false
