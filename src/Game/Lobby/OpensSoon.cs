namespace Game.Lobby;

/// <summary>
/// What the lobby shows although nobody can enter it yet: all there is of it. Whoever builds one takes it out, and the compiler names its
/// doors. Pages and popups without a layout say the same by themselves.
/// </summary>
public enum OpensSoon
{
    GuildWar,
}
