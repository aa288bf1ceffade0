namespace QvApiModels.Hero.Private;

/// <summary>Sent to the hero service by another service.</summary>
public sealed class GuildDuelRequest
{
    public long UserId;
    public List<long>? SlotIds;

    public override string ToString() => TextForm.WithBlanks(this);
}
