namespace QvApiModels.Advent.Admin;

/// <summary>The advent service's answer to an administration tool.</summary>
public sealed class AdminAdventDeckResponse
{
    public List<AdventHeroLock>? HeroLock { get; set; }
    public List<AdventHelperLock>? HelperLock { get; set; }
}
