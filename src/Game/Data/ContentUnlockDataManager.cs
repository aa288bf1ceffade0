namespace Game.Data;

/// <summary>Which features are open.</summary>
public sealed partial class ContentUnlockDataManager
{
}
