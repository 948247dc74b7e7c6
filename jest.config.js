const { transformIgnorePatterns } = require('jest-expo/web/jest-preset.js');
const { transform } = require('jest-expo/node/jest-preset.js');

module.exports = {
  projects: [
    {
      preset: 'jest-expo/web',
      displayName: 'app',
      roots: ['<rootDir>/app'],
      globalSetup: '<rootDir>/jest.backEnd.ts',
      setupFiles: ['<rootDir>/jest.setup.ts'],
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
