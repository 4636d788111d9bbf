const KB = 1024
const MB = KB * KB

/** How large a file is: "12 KB", "1.5 MB". */
export const groesse = (bytes = 0): string =>
  bytes >= MB ? `${(bytes / MB).toFixed(1)} MB` : `${Math.max(1, Math.round(bytes / KB))} KB`
