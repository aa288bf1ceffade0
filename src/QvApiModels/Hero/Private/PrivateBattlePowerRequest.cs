namespace QvApiModels.Hero.Private;

/// <summary>Sent to the hero service by another service.</summary>
public sealed class PrivateBattlePowerRequest
{
    public HashSet<long>? UserIds;
}
