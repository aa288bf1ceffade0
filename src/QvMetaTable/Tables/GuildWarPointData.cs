using QvMetaTable.CsvSerializer;

namespace QvMetaTable.Tables;

/// <summary>The points of a guild war battle.</summary>
[CsvObject]
public sealed class GuildWarPointData
{
    public int Id { get; init; }

    /// <summary>Points by the number of defending heroes.</summary>
    [CsvCompoundListColumn(5, 0)]
    public Point[] Points { get; init; } = [];
    public int DefenceHeroPointWipeOut { get; init; }

    /// <summary>One of the <see cref="Points"/>.</summary>
    [CsvCompoundObject]
    public sealed class Point
    {
        [CsvColumn("DefenceHeroPoint")]
        public int DefenceHeroPoint { get; init; }
    }
}
