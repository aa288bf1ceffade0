using QvMetaTable.Defines;

namespace QvCore.Models;

/// <summary>What the levels of the fates add up to.</summary>
public sealed class FateToBuffResult
{
    public Dictionary<GlobalBuffType, float> Buffs { get; } = [];

    /// <summary>Whether a level was not in the table. The nearest one then counts in its place.</summary>
    public bool IsError => ErrorMessage != null;

    /// <summary>One line for each level that was not in the table.</summary>
    public string? ErrorMessage { get; internal set; }
}
