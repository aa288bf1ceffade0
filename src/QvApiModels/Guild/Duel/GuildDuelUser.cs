/*
 * Shows one guild member with profile ids, power and costumed heroes, as listed by
 * GuildDuelResponse.
 */
using QvApiModels.Hero;

namespace QvApiModels.Guild.Duel;

/// <summary>A fellow member's team, for a friendly battle.</summary>
public sealed class GuildDuelUser
{
    public long UserId { get; set; }
    public string? NickName { get; set; }
    public int ThumbnailMetaId { get; set; }
    public int FlagMetaId { get; set; }
    public int FrameMetaId { get; set; }
    public int TitleMetaId { get; set; }
    /// <summary>
    /// A long here, while ListGuildUser holds battle power as an int.
    /// </summary>
    public long BattlePower { get; set; }
    public List<int>? Fates { get; set; }
    public List<HeroInventoryUnitWithCostume>? CostumedHeroes { get; set; }
}
