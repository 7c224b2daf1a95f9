// What libraries say of themselves, and nobody has to mend.
const known = [
  // Nobody stores where the traveller was: a route may be given a function.
  'Non-serializable values were found in the navigation state',
  // The tabs come to rest by themselves, a moment after a press.
  'An update to BottomTabView inside a test was not wrapped in act',
  // A busy machine is slower, not wrong.
  'ImmutableStateInvariantMiddleware took',
];
const isKnown = ({ message }) => known.some((beginning) => message.startsWith(beginning));

module.exports = class {
  onTestResult(_, result) {
    const real = result.console?.filter((line) => !isKnown(line));
    result.console = real?.length ? real : undefined;
  }
};
