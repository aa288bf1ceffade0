namespace QvApiModels.Guild;

/// <summary>The points with which a guild's ranking was settled, in a server's own records.</summary>
public sealed class GuildRankSettle
{
    public long Date { get; set; }
    public long GuildId { get; set; }
    public string? Status { get; set; }
    public long Score { get; set; }
    public long GuildUserScore { get; set; }
    public long GuildWarScore { get; set; }
    public long GuildRaidScore { get; set; }

    public override string ToString() => TextForm.WithCommas(this);
}
