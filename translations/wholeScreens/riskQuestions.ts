/*
 * Builds the texts on loss tolerance, familiarity with asset management and sustainability
 * preferences. Answer options are part of the same string as their question. The first questions
 * list them line by line, and the sustainability ones separate them with empty lines through
 * `blocks`.
 */
import type { AppWording } from '../fi/app';
import type { Namespaces } from '../fi/namespaces';
import { blocks, lines } from './lines';

/**
 * Named because the character is invisible on screen and in most editors. `trim` does not remove
 * it, so a text that ends with it stays unequal to the same text without it.
 */
const ZERO_WIDTH_SPACE = '\u200B';

/** The tolerance of losses and the sustainability preferences. */
export function riskQuestions({ questions }: Namespaces, { screens }: AppWording) {
  const {
    discretionaryAssetManagementFamiliarity: familiarity,
    esgEnvironment,
    esgHarmfulEmissionEffects,
    esgSfdr,
    esgStart,
    illiquidAssetsAllowed,
    lossTolerance,
    lossToleranceBehaviour,
    shareTo,
  } = questions;

  // In `esgStart` the question carries its own line feed before `blocks` adds two more, so two
  // empty lines follow it, against one between the later pieces. The scales are not alike: the
  // harmful emission question has three answers, the other two have four, and the key for the
  // lowest answer is spelled differently in `esgEnvironment`. Two of the tooltips begin with a
  // line feed, while the one for `esgEnvironment` has none and ends with the invisible character
  // instead.
  return {
    totalInvestmentAssetsManagedByVantrel: lines(
      shareTo.question,
      shareTo.majority,
      shareTo['less-than-half'],
      shareTo['minor-part'],
    ),
    negativePress: lines(
      lossTolerance.question,
      lossTolerance.understand,
      lossTolerance['no-worry'],
      lossTolerance.nervous,
      lossTolerance['loss-of-sleep'],
    ),
    negativeReturn: lines(
      screens.fallingPortfolio,
      lossToleranceBehaviour['invest-more'],
      lossToleranceBehaviour.hold,
      lossToleranceBehaviour['sell-some'],
      lossToleranceBehaviour['sell-all'],
      lossToleranceBehaviour['no-idea'],
    ),
    discretionaryAssetManagementFamiliarity: lines(
      '',
      familiarity.question,
      familiarity['has-invested'],
      familiarity.knows,
      familiarity['does-not-know'],
    ),
    nonLiquidAssets: lines(
      illiquidAssetsAllowed.question,
      illiquidAssetsAllowed['some-allowed'],
      illiquidAssetsAllowed.none,
    ),
    esgStart: blocks(
      lines(esgStart.question, ''),
      esgStart.boxtext1,
      esgStart.boxtext2,
      esgStart['pdf-title'],
      esgStart.yes,
      esgStart.no,
    ),
    esgEnvironment: blocks(
      esgEnvironment.question,
      esgEnvironment.notImportant,
      esgEnvironment['some-what-important'],
      esgEnvironment.important,
      esgEnvironment['very-important'],
    ),
    'esgEnvironment-tooltip': esgEnvironment.info + ZERO_WIDTH_SPACE,
    esgSfdr: blocks(
      esgSfdr.question,
      esgSfdr['not-important'],
      esgSfdr['some-what-important'],
      esgSfdr.important,
      esgSfdr['very-important'],
    ),
    'esgSfdr-tooltip': lines('', esgSfdr.info),
    esgHarmfulEmission: blocks(
      esgHarmfulEmissionEffects.question,
      esgHarmfulEmissionEffects['not-important'],
      esgHarmfulEmissionEffects.important,
      esgHarmfulEmissionEffects['very-important'],
    ),
    'esgHarmfulEmission-tooltip': lines('', esgHarmfulEmissionEffects.info),
  };
}
