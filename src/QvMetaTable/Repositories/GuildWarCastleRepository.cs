using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>How the castles of the guild war look.</summary>
public sealed class GuildWarCastleRepository : QvDictRepository<GuildWarCastleData, int>
{
    public override string TableFileName => "guild_war_castle_data";

    protected override int KeySelector(GuildWarCastleData row) => row.Id;

    /// <summary>The picture of a member's castle, which falls into ruin with every defeat. Empty when no band holds the power.</summary>
    public string? GetCastleImaName(int power, int destroyCount, bool isLeft)
    {
        GuildWarCastleData? castle = GetValues().FirstOrDefault(band => band.CombatPowerMin <= power && power <= band.CombatPowerMax);
        if (castle == null)
            return "";
        return isLeft
            ? PictureOf(castle.LeftCastleImgNames, destroyCount)?.LeftGuildCastle
            : PictureOf(castle.RightCastleImgNames, destroyCount)?.RightGuildCastle;
    }

    private static T? PictureOf<T>(T[] pictures, int destroyCount) where T : class =>
        pictures.Length > 0 ? pictures[Math.Clamp(destroyCount, 0, pictures.Length - 1)] : null;
}
