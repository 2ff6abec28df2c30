/**
 * Finnish wording for the feedback form, from its title and questions to the thanks, with no
 * values to fill in.
 */
export const feedback = {
  title: 'Anna palautetta',
  send: 'Lähetä palaute',
  thanks: 'Kiitos palautteesta!',
  'how-to-improve': 'Miten voisimme parantaa?',
  'what-liked': 'Mistä pidit erityisesti?',
  'what-like-about-app': 'Mitä pidät sovelluksesta?',
  form: 'Palautekysely',
  question: 'Mikä toimii mielestäsi sovelluksessa hyvin? Mikä ei toimi?',
};
