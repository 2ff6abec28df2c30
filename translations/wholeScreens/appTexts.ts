/*
 * Builds one nested object out of two sources: the shared namespaces and the wording that belongs
 * to `app` alone. The work is split among helpers that each return a group of screens, and their
 * results are spread into place here. Only types come from the Finnish modules; the texts arrive
 * as arguments, so the caller decides the language.
 */
import type { AppWording } from '../fi/app';
import type { Namespaces } from '../fi/namespaces';
import { customerForm } from './customerForm';
import { firstPayment } from './firstPayment';
import { contractConfirmation, impactToggle } from './impactToggle';
import { firstInvestmentPlan, investmentPlan } from './investmentPlan';
import { moneyQuestions } from './moneyQuestions';
import { payments } from './payments';
import { proposalScreens } from './proposalScreens';
import { regulatoryForm } from './regulatoryForm';
import { riskQuestions } from './riskQuestions';
import { credentialChanges, planScreens, twoFactorToggle } from './settings';

/**
 * The `app` namespace. Besides texts of its own it holds the wording of whole screens, line by line;
 * those are put together from the other namespaces, so that a change there reaches both.
 */
export function appTexts(t: Namespaces, wording: AppWording) {
  // `faq` is separated from the rest so that it can stand before `twofactortoggle`, while the
  // other entries are spread in further down.
  const { faq, ...funds } = wording.faqAndFunds;

  // The order of the entries becomes the key order that the test compares. Where two spread
  // objects share a key, the later one wins without any error, so check names before adding to a
  // helper.
  return {
    greeting: wording.greeting,
    ...wording.lastVisit,
    lastupdates: wording.lastupdates,
    calculator: wording.calculator,
    ImpactToggleOn: impactToggle(t, wording),
    ImpactToggleContract: { confirmation: contractConfirmation(t), ...wording.contractLinks },
    questions: {
      step1: {
        firstinvestmentplan: firstInvestmentPlan(t, wording),
        investmentplan: investmentPlan(t),
        ...moneyQuestions(t, wording),
        ...riskQuestions(t, wording),
        ...proposalScreens(t, wording),
      },
      onboardingregister: wording.registration,
      OnboardingCustomerForm: {
        ...customerForm(t),
        ...regulatoryForm(t, wording),
        ...firstPayment(t, wording),
      },
    },
    profile: credentialChanges(t),
    faq,
    twofactortoggle: twoFactorToggle(t),
    ...planScreens(t, wording),
    savingsplantooltip: wording.calculator.compliancetext,
    ...payments(t, wording),
    ...funds,
    ...wording.firstInvestment,
    impaktifund: { header: t.impactIntro.impaktifund.header },
  };
}
