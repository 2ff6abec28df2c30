/*
 * Composes the customer data screens from the form, profile and questionnaire texts, so a label
 * edited in its namespace changes here too. The arguments given to `lines` follow the order of the
 * screen.
 */
import type { Namespaces } from '../fi/namespaces';
import { lines } from './lines';

/** The customer data form of a new customer. */
export function customerForm({ email, form, onboarding, profile, questions }: Namespaces) {
  const { onboardingCustomerForm } = questions;
  // The heading is split off so that what remains is just the list of options.
  const { title: education, ...degrees } = form.education;
  // `profession` is taken out as well, because it has to come right after the heading and before
  // the options.
  const { title: status, profession, ...statuses } = form.sosioeconomicStatus;

  // `Object.values` keeps the order in which the options are written in the namespace. A new
  // degree there therefore becomes a new line here by itself, and reordering them reorders the
  // screen.
  return {
    OnboardingCustomerFormCustomerdetail: lines(
      onboardingCustomerForm.header,
      form.name,
      form['personal-id'],
      form['birth-country'],
      form.nationality,
    ),
    OnboardingCustomerFormContactdetail: lines(
      profile.contactSection.title,
      form['phone-number'],
      email,
      form.address,
      form['post-number'],
      form['post-city'],
      form.country,
      form['address-different'],
    ),
    OnboardingCustomerFormEducation: lines(education, ...Object.values(degrees)),
    OnboardingCustomerSocioeconomicstatus: lines(status, profession, ...Object.values(statuses)),
    OnboardingCustomerMarketingconsent: lines(
      onboardingCustomerForm['marketing-allowance'],
      onboardingCustomerForm['marketing-allowance-yes'],
      '',
      onboarding['discount-code'],
    ),
  };
}
