const { transformIgnorePatterns } = require('jest-expo/web/jest-preset.js');
const { transform } = require('jest-expo/node/jest-preset.js');

// As the app is built: what is memoised, and so rendered, depends on the React Compiler.
const caller = { name: 'metro', bundler: 'jest', platform: 'web', supportsReactCompiler: true };

// A zone with summer time, so that days of 23 and 25 hours are met.
process.env.TZ = 'America/New_York';

module.exports = {
  testTimeout: 30_000, // `npm test` keeps the machine busy
  forceExit: true, // jsdom keeps the timers of lost replies for as long as those might have taken
  projects: [
    {
      preset: 'jest-expo/web',
      displayName: 'app',
      roots: ['<rootDir>/app'],
      globalSetup: '<rootDir>/jest.backEnd.ts',
      globalTeardown: '<rootDir>/jest.closeBackEnd.js',
      setupFilesAfterEnv: ['<rootDir>/jest.setup.ts', '<rootDir>/jest.eachFile.ts'],
      // The build for browsers: the other one brings a socket of its own that jsdom can't run.
      moduleNameMapper: { '^socket.io-client$': 'socket.io-client/dist/socket.io.js' },
      transform: { '(?<![.]test)[.]tsx?$': ['babel-jest', { caller }] },
      transformIgnorePatterns: transformIgnorePatterns.map((pattern) =>
        pattern.replace('(?!(', '(?!(mixpanel-react-native|')
      ),
    },
    {
      displayName: 'local-backend',
      roots: ['<rootDir>/local-backend'],
      testEnvironment: 'node',
      transform,
    },
  ],
};
