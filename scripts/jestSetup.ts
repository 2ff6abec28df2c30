import mockAsyncStorage from '@react-native-async-storage/async-storage/jest/async-storage-mock';

jest.mock('@react-native-async-storage/async-storage', () => mockAsyncStorage);

// Tests find a text by its plain words.
jest.mock('@components/kit/lineBreaks', () => ({ withLineBreaks: (text: string) => text }));
