// The preset gives every file the same number, which nothing can be found by.
module.exports = "/font.ttf";
