namespace QvApiModels.Guild.Admin;

/// <summary>The guild service's answer to an administration tool.</summary>
public sealed class RankResponse
{
    public long Date { get; set; }
    public long CurrentGuildId { get; set; }
    public long LastGuildId { get; set; }
    public string? Step { get; set; }
    public List<long>? FailGuildIds { get; set; }

    public override string ToString() => TextForm.WithCommas(this);
}
