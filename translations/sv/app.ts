/*
 * Gathers the Swedish app texts into one object shaped by the Finnish AppWording type, so a group
 * that type requires cannot be left out without a compile error.
 */
import type { AppWording } from '../fi/app';
import { calculator } from './app/calculator';
import { lastupdates } from './app/events';
import { firstInvestment, greeting, lastVisit } from './app/home';
import { compareBox, contractLinks, plan, registration, screens } from './app/screens';
import { appFaqAndFunds } from './appFaqAndFunds';

/**
 * The key faqAndFunds differs from the name of its import, so shorthand would not fit the type
 * here.
 */
export const appWording: AppWording = {
  greeting,
  lastVisit,
  lastupdates,
  calculator,
  firstInvestment,
  compareBox,
  contractLinks,
  registration,
  plan,
  screens,
  faqAndFunds: appFaqAndFunds,
};
