// Asks the shared factory for a Metro configuration around the empty app.
module.exports = require('../scripts/metroConfigFor')('./bench/emptyApp');
