import { loadBasicInfo, loadForcedKnowledge } from '@core/backend/contract/contractService';
import { QUESTION_PORTFOLIO_TYPE } from '@core/questionnaire/questionIds';
import { appStore } from '@core/stores/appStore';
import { questionStore } from '@core/stores/questionStore';

/** Brings what the customer has told before into the questionnaire. Fails when a part of it is missing. */
export async function loadFormerAnswers() {
  questionStore.questionMode = 'contract';
  // The second adds to what the first has brought.
  const results = [await loadBasicInfo(), await loadForcedKnowledge()];
  if (results.some(({ success }) => !success)) throw new Error('The former answers could not be loaded.');
}

/**
 * Some answers count only with some strategies. A customer whose money is not managed has none, and the update does without
 * one that cannot be loaded.
 */
async function loadStrategy() {
  if (!appStore.investmentProposalSaved) await appStore.loadInvestmentProposalSaved();
}

/** Prepares an update of the contract. */
export async function loadContract() {
  // The signing step takes up what is pending, which may be an abandoned operation of another kind.
  appStore.smsConfirmationId = undefined;
  try {
    await loadFormerAnswers();
    await loadStrategy();
  } finally {
    questionStore.setAnswer(QUESTION_PORTFOLIO_TYPE, appStore.hasImpactStrategy ? 'impact' : 'etf');
  }
}
