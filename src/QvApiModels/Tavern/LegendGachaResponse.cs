/*
 * Adds Grades to the two lists that GachaResponse has. A grade left unset reads as Undefined,
 * which is 0.
 */
using QvApiModels.Common;
using QvApiModels.Tavern.Enums;

namespace QvApiModels.Tavern;

/// <summary>The answer to POST /tavern/gacha/hero/legend.</summary>
public sealed class LegendGachaResponse
{
    public List<RewardItem>? Acquires { get; set; }
    public List<RewardItem>? Consumes { get; set; }
    public List<LegendGachaGrade>? Grades { get; set; }
}
