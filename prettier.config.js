// Sets Prettier to single quotes and a line width of 110.
module.exports = { singleQuote: true, printWidth: 110 };
