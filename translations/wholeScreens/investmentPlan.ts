/*
 * Puts together the texts of the investment questions and the example portfolio from single pieces
 * of wording. Both functions are pure: they read the objects passed in and return a new object
 * whose keys name a screen or a part of one. `lines` puts each piece on its own line, while
 * `blocks` leaves an empty line between pieces, so the choice between them decides the spacing.
 * The order of the arguments is the order of the text.
 */
import type { AppWording } from '../fi/app';
import type { Namespaces } from '../fi/namespaces';
import { blocks, lines } from './lines';

/** The first questions of a new customer and the example portfolio. */
export function firstInvestmentPlan(t: Namespaces, { calculator, plan }: AppWording) {
  const { comparison, faq, questions } = t;
  const { investmentGoal, portfolios, proposal } = questions;

  // The `{{value}}` markers stay in the result as plain text, since nothing here fills them in.
  // They differ from the `((value))` marker in lines.ts, so swapping one for the other changes the
  // text. The risk level piece arrives with its own `{{level}}` marker, which is renamed: "Risk
  // {{level}}" becomes "Risk {{value}}". With a string pattern, `replace` changes the first match
  // only. An empty string first or last in `lines` adds a line feed at that end, as in
  // `investmentgoalstooltip` and `categoryheader`.
  return {
    investmentgoals: lines(
      investmentGoal['maximum-gains'],
      investmentGoal['gains-with-risk'],
      investmentGoal['stable-returns'],
      investmentGoal['safeguard-from-loss'],
    ),
    investmentgoalstooltip: lines('', investmentGoal['question-info']),
    'impakti-etf-question': lines(portfolios.title, portfolios.description),
    'impakti-etf': {
      'impakti-description': plan.impactPortfolio,
      impaktiportfolio: { '219t': plan.emissionReduction, '6SDG': plan.impactGoals },
      'etf-description': plan.etfPortfolio,
      etfportfolio: { '0t': plan.emissionReduction, '0YK': plan.etfGoals },
      'QuestionEtfComparison-misc': lines(
        plan.comparison,
        comparison['risk-level'].replace('{{level}}', '{{value}}'),
        plan.impact,
        'ETF',
        t.fund.managementfee,
        '{{value}} %',
        '{{value}} %',
        comparison['cost-of-products'],
        '{{value}} %',
        '{{value}} %',
        comparison['company-count'],
        '{{value}}',
        '{{value}}',
        comparison['co2-value'],
        '{{value}} t',
        '{{value}} kg',
        comparison['for-you'],
        comparison.etf,
        comparison.balanced,
        comparison['invest-responsible'],
        comparison['environmental-benefit'],
        comparison['social-benefit'],
        '',
      ),
      QuestionEtfComparison: {
        whatisimpakti: blocks(faq.impactfaq['what-is-impact'], faq.impactfaq['what-is-impact-answer']),
        'whatisimpakti-vs-responsible': blocks(faq.impactfaq.difference, faq.impactfaq['difference-answer']),
        morequestions: plan.moreQuestions,
        closecomparison: t.button['close-comparison'],
      },
      compareportfolios: portfolios.compare,
    },
    QuestionsFirstProposal: lines(
      proposal.title,
      proposal.description,
      t.portfolio.distribution,
      proposal.responsibleshares,
      '{{value}} %',
      proposal['responsible-rates'],
      '{{value}} %',
      '',
      proposal.forecast,
      plan.forecast,
      '{{value}} €',
      proposal['capital-saved'],
      '{{value}} €',
      proposal['expected-profit'],
      '{{value}} €',
      '',
      calculator.oneoffinvestment,
      '{{value}} €',
      calculator.monthlyinvestment,
      '{{value}} €',
      proposal.forecast,
      '{{value}} %',
      proposal['total-costs'],
      '{{value}} %',
      proposal['expected-profit-your-risk-level'],
      '{{value}} %',
      plan.co2PerYear,
      '{{value}} kg',
      portfolios.un,
      '{{value}}',
    ),
    categoryheader: lines(questions['step1-title'], ''),
    header: questions['age-title'],
    tellme: questions['tell-your-age'],
    yourage: questions['your-age'],
    years: t.filter.years,
  };
}

/**
 * Needs only the `questions` part of the wording. The experience answers follow each other line by
 * line, but the horizon answers go through `blocks`: a question Q with answers A and B gives
 * "Q\n\nA\n\nB".
 */
export function investmentPlan({ questions }: Namespaces) {
  const { investmentExperience, investmentHorizon, start } = questions;

  return {
    Questionintro: lines(start.title, start.description),
    investmentExperience: lines(
      investmentExperience.title,
      investmentExperience['very-experienced'],
      investmentExperience.experienced,
      investmentExperience['some-experience'],
      investmentExperience['first-timer'],
    ),
    investmentHorizon: blocks(
      investmentHorizon.question,
      investmentHorizon['portfolio-growth'],
      investmentHorizon['nothing-specific'],
      investmentHorizon.trial,
      investmentHorizon['sell-soon-to-buy-something'],
    ),
    'investmentHorizon-tooltip': investmentHorizon['question-info'],
  };
}
