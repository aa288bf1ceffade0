using QvApiModels.Hero;
using QvApiModels.League;

namespace LocalServer.League.Tiers;

/// <summary>An opponent, with the heroes as they were when the match was made.</summary>
internal sealed class LeagueMatch
{
    public int Id { get; set; }

    public long UserId { get; set; }

    public List<HeroInventoryUnitWithCostume> Heroes { get; set; } = [];

    /// <summary>On the scale of <see cref="LeagueCareer.Rating"/>.</summary>
    public int Rating { get; set; }

    public MatchResult Result { get; set; }

    public bool IsOpen => Result is MatchResult.NONE or MatchResult.ENTER;
}
