using Game.Platform;
using QvEngine.Layouts;

namespace Game.Shell;

/// <summary>Where the game begins.</summary>
public static class GameStart
{
    /// <summary>Opens the first scene. The server's address must be on its way by then.</summary>
    public static void Open()
    {
        // It goes on while the window opens.
        _ = PlatformService.PrepareAsync();
        LayoutLibrary.Load("Scenes/PrologueScene").Create();
    }
}
