// Days and times are the device's: here they are Switzerland's on every machine.
process.env.TZ = 'Europe/Zurich'

const gemeinsam = {
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
  testPathIgnorePatterns: ['/node_modules/', '/e2e/', '/dist/'],
}

module.exports = {
  projects: [
    { ...gemeinsam, displayName: 'app', preset: 'jest-expo/android', roots: ['<rootDir>/src'] },
    {
      ...gemeinsam,
      displayName: 'backend',
      testEnvironment: 'node',
      roots: ['<rootDir>/backend', '<rootDir>/scripts'],
      transform: { '\\.tsx?$': ['babel-jest', { presets: ['babel-preset-expo'] }] },
      transformIgnorePatterns: ['/node_modules/(?!(hono|@hono)/)'],
    },
  ],
}
