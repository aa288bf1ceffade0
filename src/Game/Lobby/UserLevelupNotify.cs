using QvEngine;

namespace Game.Lobby;

/// <summary>Tells the player of a new level.</summary>
public sealed partial class UserLevelupNotify : Component
{
    public void OnInitialize() { }
}
