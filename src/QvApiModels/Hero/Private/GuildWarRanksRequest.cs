namespace QvApiModels.Hero.Private;

/// <summary>Sent to the hero service by another service.</summary>
public sealed class GuildWarRanksRequest
{
    public List<GuildWarRankRequest>? Requests;

    public override string ToString() => TextForm.WithBlanks(this);
}
