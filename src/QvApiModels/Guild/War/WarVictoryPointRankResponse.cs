namespace QvApiModels.Guild.War;

/// <summary>The answer to GET /guild/war/battlefield/ranks.</summary>
public sealed class WarVictoryPointRankResponse
{
    public List<Rank>? VictoryPointRanks { get; set; }
}
