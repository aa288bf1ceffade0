using QvMetaTable.CsvSerializer;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A tutorial that plays in the battle of a campaign stage.</summary>
[CsvObject]
public sealed class IngameTutorialData
{
    public int Id { get; init; }

    /// <summary>The campaign stage in whose battle the tutorial plays.</summary>
    [RowKey("campaign_data")] public int EnterStageId { get; init; }
    [DataName("Tutorials/Ingame/{0}")] public string? Path { get; init; }
}
