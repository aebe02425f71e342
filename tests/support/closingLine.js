/** Ends a run with one plain line, so that a script or a hurried reader finds the result. */
module.exports = class ClosingLine {
  onRunComplete(_contexts, results) {
    console.log(`${results.numPassedTests} passed, ${results.numFailedTests} failed`);
  }
};
