namespace QvApiModels.Hero.Private;

/// <summary>Sent to the hero service by another service.</summary>
public sealed class PrivateMemberHeroRequest
{
    public HashSet<string>? Fields { get; set; }
}
