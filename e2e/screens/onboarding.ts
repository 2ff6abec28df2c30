import type { Screens } from './screen';

export const onboardingScreens: Screens = {};
