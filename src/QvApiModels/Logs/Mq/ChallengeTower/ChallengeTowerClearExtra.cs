/*
 * Adds the season, rank score and three independent condition flags to a clear message, whose
 * Extra property may be null.
 */
namespace QvApiModels.Logs.Mq.ChallengeTower;

/// <summary>Travels in <see cref="ChallengeTowerClearLogRequest"/>.</summary>
public sealed class ChallengeTowerClearExtra
{
    public long Season { get; set; }
    public uint RankScore { get; set; }
    public bool Condition1Cleared { get; set; }
    public bool Condition2Cleared { get; set; }
    public bool Condition3Cleared { get; set; }
}
