// Calls what `start` left on `globalThis`, so setup must have finished.
module.exports = () => globalThis.closeBackEnds();
