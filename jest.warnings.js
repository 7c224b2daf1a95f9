// Nobody stores where the traveller was: a route may be given a function, and the navigation's word about it is left out.
const isKnown = ({ message }) =>
  message.startsWith('Non-serializable values were found in the navigation state');

module.exports = class {
  onTestResult(_, result) {
    const real = result.console?.filter((line) => !isKnown(line));
    result.console = real?.length ? real : undefined;
  }
};
