namespace Game.Data;

/// <summary>The tower of this season.</summary>
public sealed partial class ChallengeTowerDataManager
{
}
