namespace QvApiModels.Guild.Private;

/// <summary>The guild service's answer to another service.</summary>
public sealed class GuildWarUsedHeroIdResponse
{
    public long Season { get; set; }
    public List<long>? AttackHeroIds { get; set; }
    public List<long>? DefenderHeroIds { get; set; }

    public override string ToString() => TextForm.WithCommas(this);
}
