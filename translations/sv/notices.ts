/*
 * Holds Swedish notices about app updates, camera permission and the copied barcode.
 */
import type * as finnish from '../fi/notices';

/**
 * 'force-update' equals the second sentence of 'please-update-from-store', so use one or the
 * other. Those two send the user to the app store, whereas 'update-instructions' asks only for a
 * restart.
 */
export const update: typeof finnish.update = {
  'please-update-from-store':
    'Applikationen måste uppdateras. Gå till appbutiken och uppdatera applikationen.',
  'force-update': 'Gå till appbutiken och uppdatera applikationen.',
  'new-version-available': 'Ny version av applikationen!',
  'update-instructions': 'Genom att starta om applikationen får du tillgång till den nyaste versionen.',
};

export const camera: typeof finnish.camera = {
  'user-rights': 'Kameran kräver användningsrättigheter',
  'user-rights-instructions':
    'Gå till inställningarna för applikationen och tillåt att kameran får användas.',
};

/**
 * Importing this by name hides the global alert function in that module.
 */
export const alert: typeof finnish.alert = {
  'virtual-barcode-copied': 'Den virtuella streckkoden har kopierats till urklipp',
};
