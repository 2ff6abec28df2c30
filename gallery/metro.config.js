// Gets the gallery's Metro settings from the shared function, given its entry.
module.exports = require('../scripts/metroConfigFor')('./gallery/index');
