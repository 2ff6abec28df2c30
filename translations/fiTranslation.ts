import { button } from './fi/buttons';
import {
  basicInfoUpdate,
  updateBasicInfo,
  investProfileCompleting,
  openConsultative,
  contract,
} from './fi/contracts';
import { countryCode } from './fi/countries';
import { filter, datetime } from './fi/dates';
import { faq } from './fi/faq';
import { feedback } from './fi/feedback';
import { form, dropdown } from './fi/forms';
import { graph } from './fi/graph';
import { home } from './fi/home';
import { idUpdate } from './fi/identityDocument';
import { impact } from './fi/impact';
import { impactIntro } from './fi/impactIntro';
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
} from './fi/investing';
import { menu, steps, navigator } from './fi/navigation';
import { alert, camera, update } from './fi/notices';
import { customerService, onboarding } from './fi/onboarding';
import { portfolio } from './fi/portfolio';
import { profile } from './fi/profile';
import { questions, question } from './fi/questions';
import { reportArchive } from './fi/reportArchive';
import { reportBox } from './fi/reportBoxes';
import { reportFee } from './fi/reportFee';
import { reportOrder } from './fi/reportOrder';
import {
  report,
  reportTransaction,
  selector,
  reports,
  purchaselots,
  transactionTypeName,
} from './fi/reports';
import { App } from './fi/screenTexts';
import { signin, frontpage, authentication } from './fi/signin';
import { utils } from './fi/utils';
import { validation } from './fi/validation';
import { words } from './fi/words';

export const fiTranslation = {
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

/** The keys of the Finnish table; the Swedish one has the same. */
export type TranslationTable = typeof fiTranslation;
