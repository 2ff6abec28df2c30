/*
 * Builds the texts of the investment proposal, its result with the risk levels, and the first
 * step, nesting the result inside the proposal entry.
 */
import type { AppWording } from '../fi/app';
import type { Namespaces } from '../fi/namespaces';
import { lines } from './lines';

/** The proposal and its risk level, and the step before it all. */
export function proposalScreens(t: Namespaces, { calculator, screens }: AppWording) {
  const { investmentProposal, investmentProposalResult, step1 } = t.questions;
  const { riskInfoModal: risk } = t;
  // Makes the two-line text for one level: with a label "Risk", level 9 gives "Risk 9" and then
  // the `riskSeeking` text. Only the number differs between the calls.
  const atRiskLevel = (level: number) => lines(`${calculator.risklevel} ${level}`, screens.riskSeeking);

  // The `risk` keys run from 1 to 10 but are not written in numeric order. Since they are not
  // integer-like, iterating over the object gives `risk9` and `risktooltip` first, then the others
  // as written.
  return {
    QuestionInvestmentProposal: {
      text: lines(investmentProposal.title, investmentProposal.thanks, investmentProposal['tupas-text']),
      QuestionInvestmentProposalDone: {
        text: lines(investmentProposalResult.title, investmentProposalResult.description),
        risk9: atRiskLevel(9),
        risktooltip: lines(
          '',
          risk['risk-title'],
          risk['share-description'],
          risk['hig-risk-description'],
          risk['risk-level-effect'],
          risk['high-risk'],
          '',
          risk['low-risk'],
        ),
        risk1: atRiskLevel(1),
        risk2: atRiskLevel(2),
        risk3: atRiskLevel(3),
        risk4: atRiskLevel(4),
        risk5: atRiskLevel(5),
        risk6: atRiskLevel(6),
        risk7: atRiskLevel(7),
        risk8: atRiskLevel(8),
        risk10: atRiskLevel(10),
      },
    },
    'step1-description': lines(step1.title, step1.text),
  };
}
