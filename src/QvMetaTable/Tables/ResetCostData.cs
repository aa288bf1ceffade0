using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>What it costs to reset something of a hero, and what comes back.</summary>
[CsvObject]
public sealed partial class ResetCostData
{
    public int Key { get; init; }
    public BirthGrade Grade { get; init; }
    public CostEnum CostEnum { get; init; }
    public CostType CostType { get; init; }
    [RowKey("currency_data")] public int CostId { get; init; }
    public int CostAmount { get; init; }

    /// <summary>The level of what is reset: the hero, the skill or the piece of equipment.</summary>
    public int Level { get; init; }

    /// <summary>What the reset gives back.</summary>
    [CsvCompoundListColumn(5, 1)]
    public AcquireItem[] Acquires { get; init; } = [];

    /// <summary>One of the <see cref="Acquires"/>.</summary>
    [CsvCompoundObject]
    public sealed class AcquireItem
    {
        [CsvColumn("Type")]
        public RewardType Type { get; init; }

        [CsvColumn("Id")]
        public int Id { get; init; }

        [CsvColumn("Amount")]
        public int Amount { get; init; }
    }
}
