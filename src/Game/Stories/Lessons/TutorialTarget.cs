using System.Globalization;
using QvEngine;
using QvEngine.Widgets;

namespace Game.Stories.Lessons;

/// <summary>Finds the key that a script names.</summary>
public static class TutorialTarget
{
    /// <param name="path">
    /// "HeroesPage/HeroListItem/Card": the first key on the screen with the last name that stands somewhere below objects with the others. A name is that of an
    /// object or of a class on it; with "#2" behind the last one it is the second such key.
    /// </param>
    public static LabelledWidget? Find(string path)
    {
        string[] parts = path.Split('#');
        string[] names = parts[0].Split('/');
        int number = parts.Length > 1 && int.TryParse(parts[1], CultureInfo.InvariantCulture, out int wanted) ? wanted : 1;
        var buttons = new List<LabelledWidget>();
        foreach (var scene in Scenes.Loaded)
            foreach (var root in scene.Roots) root.GetAllInChildren(buttons);
        return buttons.Where(button => button.IsActiveAndEnabled && IsMeant(button.GameObject, names)).ElementAtOrDefault(number - 1);
    }

    private static bool IsMeant(GameObject button, string[] names)
    {
        if (!Is(button, names[^1])) return false;
        int next = names.Length - 2;
        for (var above = button.Parent; above != null && next >= 0; above = above.Parent)
            if (Is(above, names[next])) next--;
        return next < 0;
    }

    private static bool Is(GameObject here, string name)
    {
        if (here.Name == name) return true;
        foreach (var component in here.Components)
            if (component.GetType().Name == name) return true;
        return false;
    }
}
