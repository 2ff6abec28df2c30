import type { TranslationTable } from './fiTranslation';
import { button } from './sv/buttons';
import {
  basicInfoUpdate,
  updateBasicInfo,
  investProfileCompleting,
  openConsultative,
  contract,
} from './sv/contracts';
import { countryCode } from './sv/countries';
import { filter, datetime } from './sv/dates';
import { faq } from './sv/faq';
import { feedback } from './sv/feedback';
import { form, dropdown } from './sv/forms';
import { graph } from './sv/graph';
import { home } from './sv/home';
import { idUpdate } from './sv/identityDocument';
import { impact } from './sv/impact';
import { impactIntro } from './sv/impactIntro';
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
} from './sv/investing';
import { menu, steps, navigator } from './sv/navigation';
import { alert, camera, update } from './sv/notices';
import { customerService, onboarding } from './sv/onboarding';
import { portfolio } from './sv/portfolio';
import { profile } from './sv/profile';
import { questions, question } from './sv/questions';
import { reportArchive } from './sv/reportArchive';
import { reportBox } from './sv/reportBoxes';
import { reportFee } from './sv/reportFee';
import { reportOrder } from './sv/reportOrder';
import {
  report,
  reportTransaction,
  selector,
  reports,
  purchaselots,
  transactionTypeName,
} from './sv/reports';
import { App } from './sv/screenTexts';
import { signin, frontpage, authentication } from './sv/signin';
import { utils } from './sv/utils';
import { validation } from './sv/validation';
import { words } from './sv/words';

export const svTranslation: TranslationTable = {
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
