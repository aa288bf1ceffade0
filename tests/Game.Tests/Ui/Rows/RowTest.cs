using Game.Shell;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Input;
using QvEngine.Layouts;

namespace Game.Tests.Ui.Rows;

/// <summary>Rows with the game's tables, on the stage of the interface.</summary>
public abstract class RowTest : InterfaceTest
{
    protected static GameObject Root => Stage.GetPageView()!.GameObject;

    protected static global::Game.MetaTable.MetaTableManager Tables => GameService.Instance.MetaTableManager;

    protected static T Make<T>(string layout) where T : Component => LayoutLibrary.Load("UI/Rows/" + layout).Create<T>(Root);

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

    /// <summary>All that is to be read, from the back to the front.</summary>
    protected static List<string> Texts(Component row)
    {
        var texts = new List<Text>();
        row.GameObject.GetAllInChildren(texts);
        return [.. texts.Where(static text => text.IsActiveAndEnabled && text.Value.Length > 0).Select(static text => text.Value)];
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
