/*
 * Describes a defender by profile, standing and team, both in the lists of opponents and in the
 * answer to a battle's prepare call. Heroes starts as an empty list but FateLvIds as null.
 */
using QvApiModels.Hero;

namespace QvApiModels.League.TopHonor;

/// <summary>A defender on offer in the league phase.</summary>
public sealed class TopHonorLeagueOpponent
{
    public long UserId { get; set; }
    public string? Nickname { get; set; }
    public int ThumbnailMetaId { get; set; }
    public int FrameMetaId { get; set; }
    public long Point { get; set; }
    public long Rank { get; set; }
    public List<HeroInventoryUnitWithCostume>? Heroes { get; set; } = [];
    public List<int>? FateLvIds { get; set; }

    /// <summary>Not attacked yet.</summary>
    public bool Attack { get; set; }

    public int ResultPoint { get; set; }
    public int Power { get; set; }
}
