import mockAsyncStorage from '@react-native-async-storage/async-storage/jest/async-storage-mock';

jest.mock('@react-native-async-storage/async-storage', () => mockAsyncStorage);

// Tests find a text by its plain words.
jest.mock('@components/kit/lineBreaks', () => ({ withLineBreaks: (text: string) => text }));

// The app's log would hide a true warning. Tests that read it call `jest.unmock('@core/logger')`.
jest.mock('@core/logger', () => ({ logger: { devInfo() {}, info() {}, error() {} } }));
