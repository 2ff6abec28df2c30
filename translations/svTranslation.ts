import type { TranslationTable } from './fiTranslation';
import { button } from './sv/buttons';
import { filter, datetime } from './sv/dates';
import { feedback } from './sv/feedback';
import { form, dropdown } from './sv/forms';
import { menu, steps, navigator } from './sv/navigation';
import { alert, camera, update } from './sv/notices';
import { signin, frontpage, authentication } from './sv/signin';
import { validation } from './sv/validation';
import { words } from './sv/words';

export const svTranslation: TranslationTable = {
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
