/**
 * Runs before every command. It comes first under any Node, however old, so it is written in a language that all of them
 * understand: nobody gets to see a page of errors for want of a newer one.
 */
const { engines } = require('../package.json');

const numbersOf = version => version.match(/\d+/g).map(Number);

/** Of ranges like `^20.19.0 || >=24.0.0`. */
function isIn(ranges, version) {
  const own = numbersOf(version);
  return ranges.split('||').some(range => {
    const least = numbersOf(range);
    if (own[0] !== least[0]) return range.includes('>=') && own[0] > least[0];
    return own[1] > least[1] || (own[1] === least[1] && own[2] >= least[2]);
  });
}

if (isIn(engines.node, process.versions.node)) {
  import('./install.mjs');
} else {
  console.error(`This is Node ${process.versions.node}, and the game needs 20.19, 22.12, or 24 and newer.`);
  console.error('The current one is at https://nodejs.org.');
  process.exit(1);
}
