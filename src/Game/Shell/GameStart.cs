using QvEngine.Layouts;

namespace Game.Shell;

/// <summary>Where the game begins.</summary>
public static class GameStart
{
    /// <summary>Opens the first scene. The server's address must be on its way by then.</summary>
    public static void Open() => LayoutLibrary.Load("Scenes/PrologueScene").Create();
}
