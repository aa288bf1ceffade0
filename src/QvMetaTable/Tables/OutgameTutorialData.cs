using QvMetaTable.CsvSerializer;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A tutorial that plays in the lobby after a campaign stage.</summary>
[CsvObject]
public sealed class OutgameTutorialData
{
    public int Id { get; init; }

    /// <summary>The tutorial plays while this campaign stage is the last one that the player cleared.</summary>
    [RowKey("campaign_data")] public int ClearStageId { get; init; }
    [DataName("Tutorials/Outgame/{0}")] public string? Path { get; init; }

    /// <summary>Whether the tutorial plays each time, not only once.</summary>
    public bool IsRepeat { get; init; }

    /// <summary>Whether the tutorial is left out during repeated battles.</summary>
    public bool IsAutoSkip { get; init; }
}
