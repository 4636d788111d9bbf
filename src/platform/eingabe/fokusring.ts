// Phones draw no ring: their screen readers have a frame of their own.
export {}
