/*
 * Gathers the Finnish texts from the topic modules into one object, whose top-level keys are the
 * namespaces that a lookup starts from. Most groups pass through under their own name, so renaming
 * such an export also renames its key here. Single words are picked one by one from `words`, which
 * means a word added there stays out of this object until it gets its own line. Two exports change
 * name on the way: monthlySavingContract becomes 'monthly-saving-contract' and transactionTypeName
 * becomes 'transaction-type-name'. The groups are held by reference, not copied, so a change to
 * one at run time would show here too.
 */
import { button } from './buttons';
import {
  basicInfoUpdate,
  updateBasicInfo,
  investProfileCompleting,
  openConsultative,
  contract,
} from './contracts';
import { countryCode } from './countries';
import { filter, datetime } from './dates';
import { faq } from './faq';
import { feedback } from './feedback';
import { form, dropdown } from './forms';
import { graph } from './graph';
import { home } from './home';
import { idUpdate } from './identityDocument';
import { impact } from './impact';
import { impactIntro } from './impactIntro';
import {
  recommendations,
  invest,
  investmentStyle,
  fundChart,
  fund,
  funds,
  monthlySavingContract,
  risklevel,
  withdraw,
  comparison,
  riskInfoModal,
  fundsSection,
  savingsPlan,
} from './investing';
import { menu, steps, navigator } from './navigation';
import { alert, camera, update } from './notices';
import { customerService, onboarding } from './onboarding';
import { portfolio } from './portfolio';
import { profile } from './profile';
import { questions, question } from './questions';
import { reportArchive } from './reportArchive';
import { reportBox } from './reportBoxes';
import { reportFee } from './reportFee';
import { reportOrder } from './reportOrder';
import { report, reportTransaction, selector, reports, purchaselots, transactionTypeName } from './reports';
import { App } from './screenTexts';
import { signin, frontpage, authentication } from './signin';
import { utils } from './utils';
import { validation } from './validation';
import { words } from './words';

/** Every namespace but `app`, which repeats much of them. */
export const namespaces = {
  signin,
  frontpage,
  netWorth: words.netWorth,
  filter,
  'savings-calculator': words['savings-calculator'],
  recommendations,
  portfolio,
  shares: words.shares,
  other: words.other,
  interest: words.interest,
  cash: words.cash,
  languageChange: words.languageChange,
  impactIntro,
  email: words.email,
  password: words.password,
  versionInfo: words.versionInfo,
  validation,
  authentication,
  menu,
  button,
  reportBox,
  'per-month': words['per-month'],
  'impact-portfolio': words['impact-portfolio'],
  'etf-portfolio': words['etf-portfolio'],
  'show-more': words['show-more'],
  latests: words.latests,
  day: words.day,
  days: words.days,
  'from-etf-portfolio': words['from-etf-portfolio'],
  'from-impact-portfolio': words['from-impact-portfolio'],
  more: words.more,
  questions,
  faq,
  'fellow-finance': words['fellow-finance'],
  profile,
  idUpdate,
  form,
  datetime,
  graph,
  'no-data': words['no-data'],
  change: words.change,
  App,
  invest,
  immediately: words.immediately,
  investmentStyle,
  fundChart,
  fund,
  steps,
  security: words.security,
  funds,
  'monthly-saving-contract': monthlySavingContract,
  alert,
  risklevel,
  customerService,
  withdraw,
  all: words.all,
  report,
  comparison,
  yes: words.yes,
  no: words.no,
  chooseCountry: words.chooseCountry,
  riskInfoModal,
  question,
  basicInfoUpdate,
  'additional-explanation': words['additional-explanation'],
  updateBasicInfo,
  investProfileCompleting,
  openConsultative,
  countryCode,
  'clear-selection': words['clear-selection'],
  impact,
  contract,
  feedback,
  fundsSection,
  home,
  onboarding,
  reportArchive,
  reportFee,
  reportOrder,
  'file-format': words['file-format'],
  reportTransaction,
  selector,
  savingsPlan,
  utils,
  search: words.search,
  camera,
  update,
  calculator: words.calculator,
  release: words.release,
  navigator,
  reports,
  'not-found': words['not-found'],
  purchaselots,
  dropdown,
  'transaction-type-name': transactionTypeName,
};

/**
 * The type follows the object, so adding, renaming or removing a namespace changes it without a
 * second edit. The texts are not declared `as const`, so they widen to string:
 * risklevel['stays-same'] has the type string, not its Finnish sentence. Code checked against this
 * type is therefore held to the keys and their nesting, while the wording can differ freely. It
 * exists at compile time and adds nothing at run time.
 */
export type Namespaces = typeof namespaces;
