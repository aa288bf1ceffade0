using QvEngine;
using QvEngine.Widgets;

namespace Game.Stories.Lessons;

/// <summary>Finds the key that a script names.</summary>
public static class TutorialTarget
{
    /// <param name="path">
    /// "HeroesPage/HeroListItem/Card": the first key on the screen with the last name that stands somewhere below objects with the others.
    /// </param>
    public static Button? Find(string path)
    {
        string[] names = path.Split('/');
        var buttons = new List<Button>();
        foreach (var scene in Scenes.Loaded)
            foreach (var root in scene.Roots) root.GetAllInChildren(buttons);
        return buttons.Find(button => button.IsActiveAndEnabled && IsMeant(button.GameObject, names));
    }

    private static bool IsMeant(GameObject button, string[] names)
    {
        if (button.Name != names[^1]) return false;
        int next = names.Length - 2;
        for (var above = button.Parent; above != null && next >= 0; above = above.Parent)
            if (above.Name == names[next]) next--;
        return next < 0;
    }
}
