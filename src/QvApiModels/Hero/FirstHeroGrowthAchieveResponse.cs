/*
 * Sets the first achievers of growth scores beside a plain list of scores; either list can be
 * null.
 */
namespace QvApiModels.Hero;

/// <summary>The answer to GET /hero/first-growth-rewards.</summary>
public sealed class FirstHeroGrowthAchieveResponse
{
    public List<FirstGrowthAchieve>? FirstGrowthAchieves { get; set; }
    public List<int>? ReceiveGrowthScores { get; set; }
}
