namespace Game.Data;

/// <summary>The helpers who join a troop.</summary>
public sealed partial class HelperDataManager
{
}
