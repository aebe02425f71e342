/** Prints the result as the last line of a run, so that scripts and readers find it easily. */
module.exports = class ClosingLine {
  onRunComplete(_contexts, results) {
    console.log(`${results.numPassedTests} passed, ${results.numFailedTests} failed`);
  }
};
