namespace ContentBuilder;

/// <summary>
/// A piece of work with outputs of its own. It runs again when one of its inputs changed, when an output is missing
/// or when it failed the last time.
/// </summary>
/// <param name="Name">Unique, and telling in the log: usually the output's path without its ending.</param>
/// <param name="Make">Does the work and hands over every file. Runs on any thread.</param>
internal sealed record Job(string Name, Action<Output> Make)
{
    /// <summary>Full paths of the files that go into the outputs.</summary>
    public IReadOnlyList<string> Files { get; init; } = [];

    /// <summary>Folders below <c>src</c> whose code decides how the outputs look, such as "ContentBuilder/Art" or "QvMetaTable".</summary>
    public IReadOnlyList<string> Code { get; init; } = [];

    /// <summary>
    /// Counts only what <see cref="Make"/> can reach of that code, down to single methods, and the data that it was given.
    /// For painters, of which each folder holds hundreds.
    /// </summary>
    public bool IsStampedByUse { get; init; }

    /// <summary>Anything else that decides the outputs, as text.</summary>
    public string Settings { get; init; } = "";
}
