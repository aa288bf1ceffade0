using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <summary>A level of a fate. The id is the group number times ten plus the level.</summary>
[CsvObject]
public sealed class FateLvData
{
    public int Id { get; init; }
    public int FateLvGroupNum { get; init; }
    public int FateLv { get; init; }

    /// <summary>What it takes to reach the level. The second condition counts only when it has a type.</summary>
    [CsvCompoundListColumn(2, 1)]
    public FateActivate[] FateActivates { get; init; } = [];
    public GlobalBuffType GlobalBuffType { get; init; }

    /// <summary>The values of all levels reached are added up.</summary>
    public float GlobalBuffValue { get; init; }

    /// <summary>Text with {0} and {1} for the values of the conditions.</summary>
    [StringKey] public string? StrBuffTitle { get; init; }

    /// <summary>Text with {0} for the buff's value.</summary>
    [StringKey] public string? StrBuffBody { get; init; }
    [RowKey("reward_data")] public int RewardId { get; init; }

    public override string ToString() => RowText.Of(this);

    /// <summary>One of the <see cref="FateActivates"/>.</summary>
    [CsvCompoundObject]
    public sealed class FateActivate
    {
        [CsvColumn("FateActivateType")]
        public FateActivateType FateActivateType { get; init; }

        [CsvColumn("FateActivateValue")]
        public int FateActivateValue { get; init; }

        public override string ToString() => RowText.Of(this);
    }
}
