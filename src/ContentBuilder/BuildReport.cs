namespace ContentBuilder;

/// <summary>What a run did.</summary>
internal sealed record BuildReport(int Made, int Kept, IReadOnlyList<string> Errors);
