// Calls the shared bareApp function with this folder's path, so the configuration is made for this
// folder.
module.exports = require("../bareApp")(__dirname);
