namespace QvCore.Puzzle.Maps;

/// <summary>A fault in a map's text. The message starts as compilers write it, so that editors can jump to the line.</summary>
public sealed class PuzzleMapException(string file, int line, string fault) : Exception(FormattableString.Invariant($"{file}({line}): {fault}"));
