/** Adds lines to a file of the native template, once. */
exports.addBefore = (source, line, addition) => {
  if (source.includes(addition)) return source;
  if (!source.includes(line)) throw new Error(`The native template has no line "${line.trim()}" any more`);
  return source.replace(line, addition + line);
};
