/*
 * Joins single texts from the two wording objects into long texts with one piece per line, so a
 * change to a source text reaches each entry that is built from it.
 */
import type { AppWording } from '../fi/app';
import type { Namespaces } from '../fi/namespaces';
import { lines, VALUE } from './lines';

/** The switch to the impact portfolio. */
export function impactToggle({ impact, impactIntro }: Namespaces, { compareBox }: AppWording) {
  const { EMSRI, EUSRI, USRI, XZMJ } = impactIntro.responsiblestocks;
  const share = `${VALUE} %`;
  const header = lines(impact['form-summary'], impact['investment-proposal']);
  const sell = lines(impact['form-redemption'], impact['form-has-impact'], impact['form-has-impact-accept']);

  // `header` and `sell` are entries of their own and also go whole into `desc`, so their line
  // breaks become part of it. The two empty strings at the end are not idle: they make `desc` end
  // in two line feeds.
  return {
    header,
    comparebox: compareBox,
    sell,
    desc: lines(
      header,
      compareBox.header,
      compareBox.currentportfolio,
      compareBox.newportfolio,
      compareBox.responsibleshares,
      USRI.name,
      share,
      EUSRI.name,
      share,
      EMSRI.name,
      share,
      XZMJ.name,
      impactIntro.impaktifund.header,
      `(${VALUE}%)`,
      share,
      sell,
      '',
      '',
    ),
  };
}

export function contractConfirmation({ questions, steps }: Namespaces) {
  const { 'confirm-text': text, 'contract-details': details } = questions.accountCreation;
  return lines(steps.confirmation, text, details);
}
