using Game.Shell;
using Game.Showings.Interface;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Input;
using QvEngine.Layouts;

namespace Game.Tests.Ui.Rows;

/// <summary>Rows with the game's tables, for a player who owns nothing yet.</summary>
public abstract class RowTest : PackageTest
{
    protected RowTest()
    {
        var stage = InterfaceStage.Open();
        while (!stage.Ready.IsCompleted) FrameLoop.Step();
        stage.Ready.GetAwaiter().GetResult();
        Root = new GameObject("rows");
    }

    protected GameObject Root { get; }

    protected static global::Game.MetaTable.MetaTableManager Tables => GameService.Instance.MetaTableManager;

    protected T Make<T>(string layout) where T : Component => LayoutLibrary.Load("UI/Rows/" + layout).Create<T>(Root);

    /// <summary>Whether the player sees the part that has this id in the row's layout.</summary>
    protected static bool Sees(Component row, string id) => Find(row, id).ActiveInHierarchy;

    protected static string Read(Component row, string id) => Find(row, id).Get<Text>()!.Value;

    /// <summary>A finger lies there for so many frames.</summary>
    protected static void Touch(GameObject part, int frames)
    {
        var place = part.Transform.ToWorld(part.Transform.Rect.Center);
        InputFeed.TouchDown(0, place);
        Step(frames);
        InputFeed.TouchUp(0, place);
        Step(2);
    }

    protected static GameObject Find(Component row, string id) => Below(row.GameObject).First(part => part.Name.Split(' ').Contains(id));

    private static IEnumerable<GameObject> Below(GameObject above)
    {
        for (int i = 0; i < above.ChildCount; i++)
        {
            yield return above.Child(i);
            foreach (var deeper in Below(above.Child(i))) yield return deeper;
        }
    }
}
