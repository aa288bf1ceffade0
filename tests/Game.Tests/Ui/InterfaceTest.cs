using System.Numerics;
using Game.Shell;
using Game.Ui.Popups;
using QvEngine.Input;
using Showings.Interface;

namespace Game.Tests.Ui;

/// <summary>Gives every test the stage of the interface, with all its layers, the tables and somebody who plays.</summary>
public abstract class InterfaceTest : FramedTest
{
    protected InterfaceTest() => OpenStage();

    protected static GameService Game => GameService.Instance;

    protected static ScenePopupManager Popups => Game.PopupManager;

    protected static InterfaceStage Stage => (InterfaceStage)Game.SceneController.GetCurScene()!;

    protected static void Press(Key key)
    {
        InputFeed.KeyDown(key);
        InputFeed.KeyUp(key);
        Step(1);
    }

    protected static void Tap(Vector2 place)
    {
        InputFeed.TouchDown(0, place);
        InputFeed.TouchUp(0, place);
        Step(1);
    }

    /// <summary>Taps what has this name or says this text, as a player would.</summary>
    protected static void Tap(string what)
    {
        var found = ScreenSearch.Find(what, out string problem);
        Assert.True(found != null, problem);
        Tap(found!.Transform.ToWorld(found.Transform.Rect.Center));
    }
}
