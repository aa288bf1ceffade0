using QvMetaTable.Defines;

namespace LocalServer;

/// <summary>Something that a player did.</summary>
/// <param name="Subject">The stage, hero or currency that it was about, or 0.</param>
/// <param name="IsPeak">The amount is a level that was reached, not something to add up.</param>
internal readonly record struct Deed(QuestObject What, int Subject, long Amount, bool IsPeak);
