namespace Game.Data;

/// <summary>The islands in the sky.</summary>
public sealed partial class SkyIslandDataManager
{
}
