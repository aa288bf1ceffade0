using QvMetaTable.Defines;

namespace Game.Data;

/// <summary>Which kind of battle the player is in, or on the way to.</summary>
public sealed partial class GameModeDataManager
{
    public GameMode GameMode { get; set; }
}
