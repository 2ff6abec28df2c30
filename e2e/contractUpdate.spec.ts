/*
 * Walks through the contract questionnaire in a browser with the demo backend behind it. The
 * questions and their answers are lists of steps that answer plays through, by keyboard or by
 * mouse depending on the function it is given. The first test answers everything and compares what
 * the backend received with answered, so a changed step needs the same change there. The others
 * cover the short way, an expired code and a phone number that changes midway.
 */
import type { Page } from '@playwright/test';
import { heading, inView, seen } from './inView';
import { pressKey, tabTo } from './keyboard';
import { whenSettled } from './screens/whenSettled';
import { enterCode, receiveCode } from './smsCode';
import { expect, openRoute, signIn, test } from './test';

/**
 * The first text is the heading to wait for, and the rest are pressed in order. A step without
 * answers only waits for its heading.
 */
type Step = readonly [question: string, ...answers: (string | RegExp)[]];

/** The answers that lead through the most questions, in the order in which they are asked. */
const moneyTraffic: readonly Step[] = [
  ['säännöllistä kuukausittaista rahaliikennettä', 'Kyllä'],
  ['Saapuva Suomen sisäinen', '1001-5000 €/kk'],
  ['Lähtevä Suomen sisäinen', '5001-10 000 €/kk'],
  ['säännöllisiä kuukausittaisia ulkomaanmaksuja', 'Kyllä'],
  ['Saapuvat maksut', 'Ei säännöllisiä maksuja'],
  ['Lähtevät maksut', '1-1000 €/kk'],
  ['Mistä maista', 'Valitse maa', 'Viro', 'Lahjoitukset', 'Lainan maksu', 'Seuraava'],
  ['Nostatko tai talletatko', 'Kyllä'],
  ['Kuinka paljon käteistä rahaa talletat', '0-1000 €/kk'],
  ['Kuinka paljon käteistä rahaa nostat', '1001-5000 €/kk'],
  ['Mihin tarkoitukseen käytät käteistä', 'Suuremmat hankinnat', 'Seuraava'],
];

/**
 * The amounts reach the backend under their upper limit: '50 000 - 100 000 €' becomes
 * LessThan100000 in answered.
 */
const assets: readonly Step[] = [
  ['säästöjä ja sijoituksia', '50 000 - 100 000 €'],
  ['muuta omaisuutta', '200 000 - 500 000 €'],
  ['Onko sinulla lainoja', 'Alle 25 000 €'],
  ['päivittäisten menojesi', 'Eivät ollenkaan tärkeitä'],
  ['kokemustasi sijoittajana', 'Minulla on sijoituksia jo ennestään'],
];

/**
 * The two parts together give one level for each product. Shares are ticked in both and become
 * HasInvested, fixed income only in the first and becomes Knows, and combination funds in neither,
 * which gives DoesNotKnow.
 */
const products: readonly Step[] = [
  ['osa 1', 'Osakesijoitukset', 'Korkosijoitukset', 'Seuraava'],
  ['osa 2', 'Osakesijoitukset', 'Seuraava'],
];

/**
 * A step without 'Seuraava' moves on with the answer itself. Questions that take several answers
 * need the button as their last entry.
 */
const goals: readonly Step[] = [
  ['sijoitustavoitettasi', 'Haluan vakaata tuottoa'],
  ['pitäväsi varat sijoitettuna', 'Olen ajatellut sijoittaa kokeilumielessä'],
  ['kurssilaskuja', 'En olisi juurikaan huolissani'],
  ['reagoivasi', 'Myisin osan sijoituksistani'],
  ['sijoitusvarallisuudestasi', 'Alle puolet'],
  ['sijoituskohteita', 'Osa siirtämistäni varoista'],
];

/**
 * The pattern at the end is tied to the start of the text, which keeps out answers such as 'Ei
 * kovin tärkeää' that end in the same word.
 */
const sustainability: readonly Step[] = [
  ['ESG-kestävyystekijät', 'Haluan. Ymmärrän'],
  ['EU-taksonomian', 'Ei kovin tärkeää'],
  ['SFDR', 'Jokseenkin tärkeää'],
  ['haitalliset', /^Tärkeää/],
];

/**
 * What the first test's answers must look like when sent. Fields missing here may be sent as well
 * without failing the test, but the lists have to match in full. The account number is typed
 * without spaces and expected in groups of four.
 */
const answered = {
  isKovraMainBank: false,
  accountPurpose: 'InvestmentServices',
  sourceOfFundsIncome: true,
  sourceOfFundsInvesting: true,
  sourceOfFundsPension: false,
  taxCountry1: 'FI',
  taxCountry2: null,
  levelOfEducation: 'UpperSecondarySchool',
  profession: 'Puuseppä',
  socioeconomicStatus: 'Entrepreneur',
  bankAccountNumber: 'FI00 0000 0000 0000 02',
  monthlyIncome: 3500,
  monthlyExpenditure: 2100,
  monthlyCapitalIncome: 150,
  savings: 'LessThan100000',
  otherAssets: 'LessThan500000',
  totalDebt: 'LessThan25000',
  impactOnLife: 'Unimportant',
  investorExperience: 'SomeExperience',
  knowledgeEquities: 'HasInvested',
  knowledgeFixedIncome: 'Knows',
  knowledgeCombinationFunds: 'DoesNotKnow',
  investmentGoal: 'StableReturns',
  investmentHorizon: 'Trial',
  negativeReaction: 'WouldNotWorryAboutIt',
  lossReaction: 'SellSome',
  portfolioShare: 'LessThanHalf',
  illiquidOptions: 'SomeAllowed',
  esgStart: true,
  esgTaxonomy: 'NotImportant',
  esgSfdr: 'SomeWhatImportant',
  esgHarmfulEmissionEffect: 'Important',
  privateCustomerMonetaryTransactionsInKovra: {
    hasMonthlyMoneyTransfersWithinFinland: true,
    monthlyIncomingMoneyTransfersWithinFinland: 'Between1001And5000Eur',
    monthlyOutgoingMoneyTransfersWithinFinland: 'Between5001And10000Eur',
    hasMonthlyForeignMoneyTransfers: true,
    monthlyIncomingForeignMoneyTransfers: 'None',
    monthlyOutgoingForeignMoneyTransfers: 'Between1And1000Eur',
    monthlyForeignMoneyTransfersCountries: ['EE'],
    purposeOfForeignMoneyTransfers: ['DonationsToPublicBenefitOrganizations', 'PaymentOrGrantingOfLoan'],
    hasMonthlyCashTransactions: true,
    monthlyCashDeposits: 'Between0And1000Eur',
    monthlyCashWithdrawals: 'Between1001And5000Eur',
    intendedUseOfCash: ['LargerAcquisitions'],
  },
};

/**
 * The name matches as a part of the label, so 'Ei' can find several radios and the callers choose
 * with first or last.
 */
const radio = (page: Page, name: string) => inView(page.getByRole('radio', { name }));
/** Below a header with the same button, if there is one. */
const press = (page: Page, name: string) =>
  inView(page.getByRole('button', { name, exact: true }))
    .last()
    .click();

/**
 * Selects what the field holds before typing, so a second call replaces the text instead of adding
 * to it. The phone number below relies on that.
 */
async function write(page: Page, label: string, text: string) {
  await tabTo(page, inView(page.getByRole('textbox', { name: label })));
  await page.keyboard.press('ControlOrMeta+a');
  await page.keyboard.type(text);
}

/**
 * Plays the steps in order, and give decides how each answer is pressed.
 */
async function answer(page: Page, steps: readonly Step[], give = pressKey) {
  for (const [question, ...answers] of steps) {
    // Successive questions can share an answer such as 'Kyllä'. Without this wait the press could
    // land on the question before.
    await heading(page, question).waitFor();
    for (const text of answers) await give(page, text);
  }
}

/**
 * The money questions are answered with the space bar and the later ones with the default key of
 * pressKey, so both ways are tried.
 */
const pressSpace = (page: Page, text: string | RegExp) => pressKey(page, text, 'Space');

/**
 * A plain text matches anywhere in the element and in any case, so a short answer may need a
 * pattern such as /^Ei$/. Of several matches the last in the page is clicked.
 */
const click = (page: Page, text: string | RegExp) =>
  inView(page.locator('[role="radio"], [role="checkbox"], button')).filter({ hasText: text }).last().click();

/** Has no phone number, no bank account and no former answers, so that everything is asked. */
test('renews a contract by keyboard alone, and sends what was answered', async ({
  page,
  demo: { backend },
}) => {
  await page.goto('/');
  await signIn(page, 'raakel@kovra.example');
  await pressKey(page, 'Tuntemistietosi on päivitettävä');
  await pressKey(page, 'Aloita');

  // Too short on purpose, and no education is chosen yet, so that the next press brings up both
  // complaints.
  await write(page, 'Puhelinnumero', '040-123');
  await pressKey(page, 'Seuraava');
  await expect(seen(page, 'Tarkista puuttuvat tiedot')).toBeVisible();
  await expect(seen(page, 'Valitse koulutus')).toBeVisible();
  await write(page, 'Puhelinnumero', '+358 40 000 0000');
  await pressKey(page, 'Lukio');
  await write(page, 'Ammattinimike', 'Puuseppä');
  await pressKey(page, 'Yrittäjä');
  await pressKey(page, 'Seuraava');
  await write(page, 'Tilinumero', 'FI0000000000000002');
  await pressKey(page, 'Seuraava');

  await heading(page, 'Laki vaatii').waitFor();
  // The page has more than one question with 'Ei'. The first and the last are reached by position,
  // as the text alone would not tell them apart.
  await tabTo(page, radio(page, 'Ei').first());
  await page.keyboard.press('Enter');
  for (const text of ['Sijoittamisen palvelut', 'Ansiotulot', 'Pääomatulot']) await pressKey(page, text);
  await tabTo(page, radio(page, 'Ei').last());
  await page.keyboard.press('Enter');
  await pressKey(page, 'Olen verovelvollinen vain Suomessa');
  await pressKey(page, 'Seuraava');

  await answer(page, moneyTraffic, pressSpace);
  await write(page, 'Kuukausitulot', '3500');
  await write(page, 'Kuukausimenot', '2100');
  await pressKey(page, 'Seuraava');
  // The next field has the same label as the one on the page before. Without this wait, 150 could
  // overwrite the 3500 entered there.
  await heading(page, 'Arvioidut pääomatulot').waitFor();
  await write(page, 'Kuukausitulot', '150');
  await pressKey(page, 'Seuraava');
  await answer(page, [...assets, ...products, ...goals, ...sustainability]);

  await pressKey(page, 'Vahvista');
  await expect(seen(page, /numeroon \+358 40 000 0000/)).toBeVisible();
  const code = await receiveCode(page, backend);
  // Codes are drawn from 0000 to 9999, so any fixed wrong code could turn out to be the right one.
  // If the code is 0000, 1111 is typed instead.
  await page.keyboard.type(code === '0000' ? '1111' : '0000');
  await expect(seen(page, /Väärä koodi/)).toBeVisible();
  // The right code is typed without selecting the old text, so the field has to be empty by then.
  await expect(inView(page.getByLabel(/varmistuskoodi/))).toHaveValue('');
  // No button is pressed afterwards; typing the code in full is enough.
  await page.keyboard.type(code);
  await expect(seen(page, 'Kiitos, tiedot päivitetty!')).toBeVisible();

  const updates = backend.received.filter(({ request }) => request.includes('basicInfo'));
  // The list has to match in length too, so exactly one update may have been sent, despite the
  // incomplete form and the wrong code on the way.
  expect(updates).toMatchObject([
    {
      request: 'POST /Customers/V2/basicInfo/800201',
      body: {
        basicInfo: { basicInfo: answered, customer: { phoneNumber: '+358 40 000 0000', ssnBic: null } },
      },
    },
  ]);
  await pressKey(page, 'Sulje');
  await page.getByRole('tab', { name: 'Etusivu' }).click();
  // Makes sure that the home tab is drawn before the next line looks for something that should be
  // gone.
  await expect(seen(page, 'Markkina-arvo')).toBeVisible();
  await expect(seen(page, 'Tuntemistietosi on päivitettävä')).toHaveCount(0);
});

test('leads into an advisory contract after sign-in, on the short way', async ({
  page,
  demo: { backend },
}) => {
  // Triples the time that Playwright allows the test.
  test.slow();
  const settled = whenSettled(page);
  // The first matching request fails with a 500, which brings up the 'Yritä uudelleen' pressed
  // below. The rule is used up by then, so the retry gets through.
  backend.misbehaviour.rules = [{ match: '/forced', status: 500, times: 1 }];
  await page.goto('/');
  await signIn(page, 'konsta@kovra.example');
  // Nothing loads anew when the other tabs are drawn.
  await page.getByText('Yhteystiedot').waitFor({ state: 'attached' });
  await settled();
  await press(page, 'Yritä uudelleen');
  await answer(page, [['Sijoitusprofiilin viimeistely', 'Aloita']], click);
  await answer(page, [['Tarkista että tietosi', 'Lukio', 'Eläkeläinen', 'Seuraava']], click);

  // The account is known already.
  await answer(page, [['Laki vaatii', 'Eläketulot', /^Ei$/, 'vain Suomessa', 'Seuraava']], click);
  // Three times 'Ei' skips the follow-up questions, so the eleven steps of moneyTraffic shrink to
  // three. The last entry only waits, as its field is filled in below.
  await answer(
    page,
    [
      ['säännöllistä kuukausittaista rahaliikennettä', 'Ei'],
      ['säännöllisiä kuukausittaisia ulkomaanmaksuja', 'Ei'],
      ['Nostatko tai talletatko', 'Ei'],
      ['Kuinka suuret ovat', 'Seuraava'],
      ['Arvioidut pääomatulot'],
    ],
    click,
  );
  await inView(page.getByLabel('Kuukausitulot')).fill('0');
  await press(page, 'Seuraava');
  await answer(page, assets, click);
  // So are the products.
  await answer(page, [['osa 1', 'Seuraava'], ['osa 2', 'Seuraava'], ...goals], click);
  // Declining here leads straight to the confirmation, past the other three questions of
  // sustainability.
  await answer(
    page,
    [
      ['ESG-kestävyystekijät', 'En halua'],
      ['Vahvistus', 'Vahvista'],
    ],
    click,
  );

  await heading(page, 'Vahvista tietojen päivitys').waitFor();
  await enterCode(page, backend);
  await heading(page, 'Kiitos, tiedot päivitetty!').waitFor();
  expect(backend.received.map(({ request }) => request)).toContain('POST /Customers/V2/consultative/800202');
  // The request alone would not show that the contract took effect, so the backend's own record of
  // the customer is checked too.
  expect(backend.customers.get('800202')?.isConsultative).toBe(true);
});

test('a code that has expired signs nothing, and leads back to the profile', async ({
  page,
  demo: { backend },
}) => {
  await page.goto('/');
  await signIn(page, 'aino@kovra.example');
  await openRoute(page, 'ContractStart');
  await press(page, 'Aloita');
  await heading(page, 'Tarkista että tietosi').waitFor();
  // Jumps over the questions, since this test is only about the code.
  await openRoute(page, 'ContractConfirm');
  await press(page, 'Vahvista');
  await heading(page, 'Vahvista tietojen päivitys').waitFor();
  // Forgets every confirmation under way, so the backend answers Expired to whatever code comes
  // next. It has to follow the request for a code, or there would be nothing to drop.
  backend.smsCodes.expireAll();
  // Which digits are sent makes no difference: without a stored confirmation the code is not even
  // compared.
  await inView(page.getByLabel(/varmistuskoodi/)).fill('1234');
  await expect(seen(page, 'Vahvistus ei onnistu')).toBeVisible();
  // A swipe leads where the button does.
  await page.evaluate(() => window.testApp!.goBack());
  await expect(page.getByRole('tab', { name: 'Omat tiedot', selected: true })).toBeVisible();
});

test('sends the phone number that was changed with the bank on the way', async ({
  page,
  demo: { backend },
}) => {
  await page.goto('/');
  await signIn(page, 'aino@kovra.example');
  await openRoute(page, 'ContractStart');
  await press(page, 'Aloita');
  await inView(page.getByRole('button', { name: 'Puhelinnumero +358000000001' })).click();
  await page.getByRole('link', { name: 'omat tiedot sivulta.' }).click();
  await inView(page.getByRole('textbox', { name: 'Puhelinnumero' })).fill('+358 00 111');
  // Starts listening before the press that opens the bank's window, and is awaited only after it.
  const bank = page.waitForEvent('popup');
  await press(page, 'Jatka tunnistautumiseen');
  await (await bank).getByRole('link', { name: 'Valmis' }).click();

  await seen(page, 'Kiitos, puhelinnumero päivitetty!').waitFor();
  // Two steps back, from the thanks through the details to the contract page, which must show the
  // new number without being opened afresh.
  await press(page, 'Takaisin');
  await press(page, 'Takaisin');
  await expect(inView(page.getByRole('button', { name: 'Puhelinnumero +358 00 111' }))).toBeVisible();
  await press(page, 'Seuraava');
  await heading(page, 'Laki vaatii').waitFor();
  await openRoute(page, 'ContractConfirm');
  await press(page, 'Vahvista');
  await expect(seen(page, /numeroon \+358 00 111/)).toBeVisible();
  // Takes the latest such request. No code has been entered at this point, so the number goes out
  // with the request that asks for confirmation.
  expect(backend.received.findLast(({ request }) => request.includes('basicInfo'))).toMatchObject({
    body: { basicInfo: { customer: { phoneNumber: '+358 00 111' } } },
  });
});
