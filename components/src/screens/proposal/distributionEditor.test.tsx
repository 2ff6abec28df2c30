/*
 * Renders PortfolioDistributionEdit with a canned proposal and presses its levels and rows,
 * checking both the texts on screen and what lands in questionStore. The real store is used, so
 * the tests cover the whole way from a press to the new distribution.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { cannedImpactProposal } from '@core/backend/customer/cannedProposals';
import { type InvestmentProposal, toInvestmentProposal } from '@core/backend/customer/investmentProposal';
import { questionStore } from '@core/stores/questionStore';
import { PortfolioDistributionEdit } from './PortfolioDistributionEdit';

/** 40 % in shares at level 5, and 8 % more or less with every level. */
const proposal: InvestmentProposal = {
  ...toInvestmentProposal(cannedImpactProposal),
  riskLevel: 5,
  maxRiskLevel: 7,
};
/**
 * A name given as a string has to match in full, so 1 does not also find 10.
 */
const level = (value: number) => screen.getByRole('radio', { name: String(value) });

// The store is one object shared by all the tests, so a level chosen in one would otherwise carry
// over into the next.
beforeEach(() => runInAction(() => Object.assign(questionStore, { riskLevel: 5, strategyIdentifier: '' })));

test('a chosen level shows its distribution at once, and a level above the highest is refused', () => {
  render(<PortfolioDistributionEdit investmentProposal={proposal} />);
  expect(screen.getAllByText('(40 %)')).toHaveLength(2);
  expect(screen.queryByText('Suositeltua suurempi riskitaso')).toBeNull();

  fireEvent.press(level(7));
  expect(questionStore).toMatchObject({ riskLevel: 7, strategyIdentifier: 'impact-7' });
  // Two levels above 5: 40 + 2 × 8 = 56.
  expect(screen.getByText('56 %')).toBeTruthy();
  expect(screen.getByText('Suositeltua suurempi riskitaso')).toBeTruthy();

  fireEvent.press(level(8));
  expect(screen.getByText('Vastauksiisi perustuen korkein sallittu riskitaso on 7.')).toBeTruthy();
  // The refused press has left the level chosen before.
  expect(questionStore.riskLevel).toBe(7);
});

test('a level without a distribution shows the first one and stores no strategy', () => {
  const { portfolioDistributions } = proposal;
  // Without the first two distributions the list begins with level 3, while the strip still offers
  // level 1.
  render(
    <PortfolioDistributionEdit
      investmentProposal={{ ...proposal, portfolioDistributions: portfolioDistributions.slice(2) }}
    />,
  );
  fireEvent.press(level(1));
  expect(questionStore).toMatchObject({ riskLevel: 1, strategyIdentifier: '' });
  // The share of level 3, now first in the list: 40 − 2 × 8 = 24.
  expect(screen.getByText('24 %')).toBeTruthy();
});

test('read only: one ring, and the securities of a group on demand, but never those of the impact fund', () => {
  render(<PortfolioDistributionEdit investmentProposal={proposal} singlePie hideRiskLevel />);
  // The share in brackets belongs to the comparison, which singlePie turns off.
  expect(screen.queryByText('(40 %)')).toBeNull();
  expect(screen.queryByRole('radio')).toBeNull();

  fireEvent.press(screen.getByText('Vastuulliset osakkeet'));
  expect(screen.getByText('Kovra Eurooppa')).toBeTruthy();
  // The row can be pressed like the others, but its securities stay hidden.
  fireEvent.press(screen.getByText('Vurovir-rahasto'));
  expect(screen.queryByText('Vurovir Tuuli I')).toBeNull();
});

// Both sides of each limit: 3 and 4, then 7 and 8.
test.each([
  [3, 'riskinkarttaja'],
  [4, 'riskiä sietävä'],
  [7, 'riskiä sietävä'],
  [8, 'riskiä tavoitteleva'],
])('a risk tolerance of %p is called "%s"', (riskTolerance, words) => {
  const investmentProfile = { ...proposal.investmentProfile, riskTolerance };
  render(<PortfolioDistributionEdit investmentProposal={{ ...proposal, investmentProfile }} />);
  // A pattern, because the words stand in the middle of a longer sentence.
  expect(screen.getByText(new RegExp(words))).toBeTruthy();
});
