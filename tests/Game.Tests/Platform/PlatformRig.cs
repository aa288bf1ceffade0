using Game.Platform;
using Game.Platform.Bridge;
using Game.Services.Network;
using Game.Shell;
using QvEngine;
using QvEngine.Input;
using QvEngine.Storage;
using QvEngine.Widgets;

namespace Game.Tests.Platform;

/// <summary>The platform's facade on a screen of its own, with the stand-in or a recorder behind the bridge, and a player's folder that goes with the test.</summary>
public abstract class PlatformRig : IDisposable
{
    private readonly List<string> _log = [];

    private protected PlatformRig(IZLFacade? facade = null)
    {
        FrameLoop.Reset();
        PlayerFiles.Use(null);
        ContentPackage.Open();
        ZLPlugController.Facade = facade;
        Log.Written += Note;
        Platform = new GameObject("Platform").Add<PlatformService>();
        Platform.Host = Host;
        Platform.OnInitialize();
        Platform.InitializeZorlaPlus();
    }

    private protected TestHost Host { get; } = new();

    protected PlatformService Platform { get; }

    /// <summary>All that was logged, by the game and by the services around it.</summary>
    protected string Written => string.Join('\n', _log) + '\n' + (File.Exists(PlayerFiles.PathOf("services.log")) ? File.ReadAllText(PlayerFiles.PathOf("services.log")) : "");

    public void Dispose()
    {
        Log.Written -= Note;
        (ZLPlugController.Facade, ServerLink.Named) = (null, null);
        FrameLoop.Reset();
        PlayerFiles.Use(null);
        GC.SuppressFinalize(this);
    }

    protected static void Pass(int frames = 5)
    {
        for (; frames > 0; frames--) FrameLoop.Step();
    }

    /// <summary>Taps the key with this text in the platform's window, as the player would.</summary>
    protected static void Tap(string text)
    {
        // Sooner it would be the second half of a double tap.
        Pass(18);
        var keys = new List<Button>();
        TouchDispatcher.ForeignWindow!.GetAllInChildren(keys);
        var key = keys.Find(button => button.IsActiveAndEnabled && button.Text == text);
        Assert.True(key != null, $"There is no key {text} among {string.Join(", ", keys.Select(static button => button.Text))}.");
        var place = key!.Transform.ToWorld(key.Transform.Rect.Center);
        InputFeed.TouchDown(0, place);
        Pass(1);
        InputFeed.TouchUp(0, place);
        Pass();
    }

    private void Note(LogLevel level, string line) => _log.Add(line);
}
