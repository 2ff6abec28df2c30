/*
 * Gathers the Finnish wording groups of the `app` namespace into one object, whose property names
 * become the first part of each key, as in `lastVisit.lastvisit`.
 */
import { calculator } from './app/calculator';
import { lastupdates } from './app/events';
import { firstInvestment, greeting, lastVisit } from './app/home';
import { compareBox, contractLinks, plan, registration, screens } from './app/screens';
import { appFaqAndFunds } from './appFaqAndFunds';

/** What the `app` namespace does not share with the others. */
export const appWording = {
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

/**
 * Taken from the object itself, so adding, renaming or removing a key changes the type too. The
 * plain lines widen to `string`: the type fixes the keys and not the wording.
 */
export type AppWording = typeof appWording;
