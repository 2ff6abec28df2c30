/** Expo's commands, to be run by Node itself: Windows finds no `npx` without a shell. */
export const EXPO_CLI = require.resolve('expo/bin/cli');
