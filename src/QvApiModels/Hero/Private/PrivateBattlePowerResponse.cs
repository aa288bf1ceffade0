namespace QvApiModels.Hero.Private;

/// <summary>The hero service's answer to another service.</summary>
public sealed class PrivateBattlePowerResponse
{
    public long UserId { get; set; }
    public int BattlePower { get; set; }
}
