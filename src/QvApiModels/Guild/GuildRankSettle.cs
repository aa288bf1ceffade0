namespace QvApiModels.Guild;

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
