namespace Game.Data;

/// <summary>The draws of the tavern.</summary>
public sealed partial class TavernDataManager
{
}
