namespace QvApiModels.Hero.Private;

/// <summary>The hero service's answer to another service.</summary>
public sealed class GuildWarRankResponse
{
    public Dictionary<long, int>? RankResponse;
}
