import Constants from 'expo-constants';

/** The computer that a development run came from, as the phone reaches it. */
export const developmentHost = Constants.expoConfig?.hostUri?.split(':')[0] || 'localhost';
