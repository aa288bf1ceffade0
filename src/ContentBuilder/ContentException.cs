namespace ContentBuilder;

/// <summary>A fault in a content file. Its text starts as compilers write it, so that editors can jump to the line.</summary>
internal sealed class ContentException(string file, int line, string message) : Exception($"{file}({line}): {message}");
