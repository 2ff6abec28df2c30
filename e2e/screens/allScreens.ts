import { contractScreens } from './contract';
import { fundScreens } from './funds';
import { feedbackScreens, homeScreens } from './home';
import { onboardingScreens } from './onboarding';
import { paymentScreens } from './payments';
import { portfolioScreens } from './portfolio';
import { profileScreens } from './profile';
import { questionScreens } from './questions';
import { reportScreens } from './reports';
import type { Screens } from './screen';
import { startScreens } from './start';

/** Every registered route, in the table of its area. */
export const allScreens: Readonly<Record<string, Screens>> = {
  start: startScreens,
  home: homeScreens,
  feedback: feedbackScreens,
  portfolio: portfolioScreens,
  funds: fundScreens,
  payments: paymentScreens,
  reports: reportScreens,
  profile: profileScreens,
  contract: contractScreens,
  questions: questionScreens,
  onboarding: onboardingScreens,
};
