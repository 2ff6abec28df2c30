/**
 * Finnish notices about app updates, camera permission and copying. Two update routes differ: one
 * sends the user to the store, while 'update-instructions' asks for a restart.
 */
export const update = {
  'please-update-from-store': 'Sovellus on päivitettävä. Siirry sovelluskauppaan ja päivitä sovellus.',
  'force-update': 'Siirry sovelluskauppaan ja päivitä sovellus.',
  'new-version-available': 'Uusi versio sovelluksesta!',
  'update-instructions': 'Käynnistämällä sovelluksen uudelleen saat uusimman version käyttöösi.',
};

/**
 * The second text tells the user to allow the camera in the app's settings.
 */
export const camera = {
  'user-rights': 'Kamera tarvitsee käyttöoikeudet',
  'user-rights-instructions': 'Siirry sovelluksen asetuksiin ja salli kameran käyttäminen.',
};

/**
 * Confirms a copy that has already happened.
 */
export const alert = {
  'virtual-barcode-copied': 'Virtuaalinen viivakoodi kopioitu leikepöydälle',
};
