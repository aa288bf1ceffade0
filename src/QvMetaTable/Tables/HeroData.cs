using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;

namespace QvMetaTable.Tables;

/// <summary>A step of hero growth, by star grade, and its price.</summary>
[CsvObject]
public sealed partial class HeroData
{
    public int Key { get; init; }

    /// <summary>The star grade of the heroes for whom the row holds.</summary>
    public int Grade { get; init; }

    /// <summary>The way of growing that the row prices.</summary>
    public HeroGrowType CostEnum { get; init; }
    public int Level { get; init; }

    /// <summary>What the step costs.</summary>
    [CsvCompoundListColumn(3, 1)]
    public Consume[] Consumes { get; init; } = [];

    /// <summary>One number for a step, to look it up by.</summary>
    public static int ToIntKey(int grade, HeroGrowType growType, int level) => (grade << 24) | ((int)growType << 16) | level;

    /// <summary>One of the <see cref="Consumes"/>.</summary>
    [CsvCompoundObject]
    public sealed class Consume
    {
        [CsvColumn("Type")]
        public HeroConsumeType Type { get; init; }

        [CsvColumn("Id")]
        public int Id { get; init; }

        [CsvColumn("Amount")]
        public int Amount { get; init; }
    }
}
