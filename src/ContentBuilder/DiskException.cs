namespace ContentBuilder;

/// <summary>The package's disk takes nothing more, so that every other job would fail, too.</summary>
internal sealed class DiskException(string message) : IOException(message);
