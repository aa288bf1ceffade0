namespace QvApiModels.Guild.Admin;

/// <summary>The guild service's answer to an administration tool.</summary>
public sealed class RankSettleResponse
{
    public List<GuildRankSettle>? RankSettles { get; set; }
}
