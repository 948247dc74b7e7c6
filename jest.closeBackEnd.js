module.exports = () => globalThis.closeBackEnd();
