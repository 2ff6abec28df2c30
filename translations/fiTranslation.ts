import { button } from './fi/buttons';
import { filter, datetime } from './fi/dates';
import { feedback } from './fi/feedback';
import { form, dropdown } from './fi/forms';
import { menu, steps, navigator } from './fi/navigation';
import { alert, camera, update } from './fi/notices';
import { signin, frontpage, authentication } from './fi/signin';
import { validation } from './fi/validation';
import { words } from './fi/words';

export const fiTranslation = {
  signin,
  frontpage,
  filter,
  'savings-calculator': words['savings-calculator'],
  languageChange: words.languageChange,
  email: words.email,
  password: words.password,
  versionInfo: words.versionInfo,
  validation,
  authentication,
  menu,
  button,
  'per-month': words['per-month'],
  'show-more': words['show-more'],
  latests: words.latests,
  day: words.day,
  days: words.days,
  more: words.more,
  form,
  datetime,
  'no-data': words['no-data'],
  change: words.change,
  immediately: words.immediately,
  steps,
  alert,
  all: words.all,
  yes: words.yes,
  no: words.no,
  chooseCountry: words.chooseCountry,
  'additional-explanation': words['additional-explanation'],
  'clear-selection': words['clear-selection'],
  feedback,
  search: words.search,
  camera,
  update,
  calculator: words.calculator,
  release: words.release,
  navigator,
  'not-found': words['not-found'],
  dropdown,
};

/** The keys of the Finnish table; the Swedish one has the same. */
export type TranslationTable = typeof fiTranslation;
