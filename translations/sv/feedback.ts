/*
 * Provides the Swedish labels and prompts for the feedback form as one flat object, type-checked
 * against its Finnish counterpart.
 */
import type * as finnish from '../fi/feedback';

/**
 * The \n in what-like-about-app is a deliberate line break within the prompt and is part of the
 * value.
 */
export const feedback: typeof finnish.feedback = {
  title: 'Ge respons',
  send: 'Skicka respons',
  thanks: 'Tack för din respons!',
  'how-to-improve': 'Vad kan vi göra bättre?',
  'what-liked': 'Vad gillade du särskilt mycket?',
  'what-like-about-app': 'Vad tycker du om\napplikationen?',
  form: 'Responsformulär',
  question: 'Vad tycker du att fungerar bra i applikationen? Vad fungerar inte bra?',
};
