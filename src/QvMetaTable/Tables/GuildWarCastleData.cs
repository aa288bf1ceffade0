using QvMetaTable.CsvSerializer;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>How the castle of a member looks in the guild war, by combat power.</summary>
[CsvObject]
public sealed class GuildWarCastleData
{
    public int Id { get; init; }

    /// <summary>Both ends belong to the band.</summary>
    public int CombatPowerMin { get; init; }
    public int CombatPowerMax { get; init; }

    /// <summary>Pictures of a castle of the own guild, by how often its owner was beaten.</summary>
    [CsvCompoundListColumn(3, 0)]
    public LeftCastleImgName[] LeftCastleImgNames { get; init; } = [];

    /// <summary>Pictures of a castle of the other guild, by how often its owner was beaten.</summary>
    [CsvCompoundListColumn(3, 0)]
    public RightCastleImgName[] RightCastleImgNames { get; init; } = [];

    /// <summary>One of the <see cref="LeftCastleImgNames"/>.</summary>
    [CsvCompoundObject]
    public sealed class LeftCastleImgName
    {
        [CsvColumn("LeftGuildCastle")]
        [SpriteName] public string? LeftGuildCastle { get; init; }
    }

    /// <summary>One of the <see cref="RightCastleImgNames"/>.</summary>
    [CsvCompoundObject]
    public sealed class RightCastleImgName
    {
        [CsvColumn("RightGuildCastle")]
        [SpriteName] public string? RightGuildCastle { get; init; }
    }
}
