// A browser's page does nothing while nobody has it open.
export {}
