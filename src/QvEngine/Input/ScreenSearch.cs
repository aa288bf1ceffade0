using System.Globalization;
using System.Numerics;
using QvEngine.Drawing;

namespace QvEngine.Input;

/// <summary>
/// Finds what somebody would point at on the screen, by its name or by what it says, and tells what keeps a finger from it. It goes over
/// the whole scene: for tests and rehearsals, not for the game.
/// </summary>
public static class ScreenSearch
{
    /// <summary>How tall a line of things is that one reads from left to right.</summary>
    private const float LineHeight = 24;

    private const int MostNamed = 40;

    private enum Likeness
    {
        None,
        Says,
        HasName,
        AnswersToName,
    }

    /// <summary>
    /// The object that a finger can reach and that has this name, also as "Row/Button", or says this text. "Buy..." stands for every text
    /// that begins so. Of several it is the first in reading order, or with "Buy#2" the second. Null when there is none, with the reason.
    /// </summary>
    public static GameObject? Find(string what, out string problem)
    {
        var found = FindNumbered(what, 1, out problem);
        if (found != null) return found;
        int mark = what.LastIndexOf('#');
        return mark > 0 && int.TryParse(what.AsSpan(mark + 1), CultureInfo.InvariantCulture, out int number) ? FindNumbered(what[..mark], number, out problem) : null;
    }

    /// <summary>Why a finger cannot touch the middle of an object, or null when it can.</summary>
    public static string? ObstacleTo(GameObject target)
    {
        if (target == null || !target.ActiveInHierarchy) return $"{target} is not on the screen";
        var place = MiddleOf(target);
        if (MathF.Abs(place.X) > Screen.Width / 2 || MathF.Abs(place.Y) > Screen.Height / 2) return $"{target} lies outside the screen";
        var hit = TopAt(place, target);
        if (hit == null) return $"{target} cannot be touched: nothing there catches touches";
        return hit.IsWithin(target) || target.IsWithin(hit) ? null : $"{target} cannot be touched: {hit} lies over it";
    }

    internal static Vector2 MiddleOf(GameObject target) => target.Transform.ToWorld(target.Transform.Rect.Center);

    private static GameObject? FindNumbered(string what, int number, out string problem)
    {
        var alike = new List<(GameObject Object, Likeness Likeness)>();
        VisitAll(here =>
        {
            var likeness = Compare(here, what);
            if (likeness != Likeness.None) alike.Add((here, likeness));
        });
        var reached = alike.FindAll(static one => ObstacleTo(one.Object) == null);
        if (reached.Count == 0)
        {
            problem = alike.Count > 0 ? ObstacleTo(alike[0].Object)! : $"there is no \"{what}\" on the screen, only {NameAll()}";
            return null;
        }

        var best = reached.Max(static one => one.Likeness);
        var inOrder = reached.Where(one => one.Likeness == best).Select(static one => one.Object)
            .OrderByDescending(static one => MathF.Round(MiddleOf(one).Y / LineHeight)).ThenBy(static one => MiddleOf(one).X).ToArray();
        problem = number > inOrder.Length ? $"there are only {inOrder.Length} \"{what}\" on the screen" : "";
        return number >= 1 && number <= inOrder.Length ? inOrder[number - 1] : null;
    }

    private static Likeness Compare(GameObject here, string what)
    {
        if (HasName(here, what)) return AnswersTouches(here) ? Likeness.AnswersToName : Likeness.HasName;
        var text = here.Get<Text>();
        if (text == null || !text.IsShown) return Likeness.None;
        string said = string.Join(' ', text.PlainValue.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries));
        bool isSaid = what.EndsWith("...", StringComparison.Ordinal) && what.Length > 3
            ? said.StartsWith(what[..^3], StringComparison.OrdinalIgnoreCase)
            : said.Equals(what, StringComparison.OrdinalIgnoreCase);
        return isSaid ? Likeness.Says : Likeness.None;
    }

    /// <summary>Whether the last name is the object's own, and those before it stand above it in this order.</summary>
    private static bool HasName(GameObject here, string what)
    {
        if (here.Name == what) return true;
        string[] names = what.Split('/');
        int next = names.Length - 1;
        if (next == 0 || here.Name != names[next]) return false;
        next--;
        for (var above = here.Parent; above != null && next >= 0; above = above.Parent)
            if (above.Name == names[next]) next--;
        return next < 0;
    }

    private static bool AnswersTouches(GameObject here)
    {
        foreach (var component in here.Components)
            if (component is ITouchClick or ITouchPress or ITouchDrag or ITouchHold) return true;
        return false;
    }

    /// <summary>What a touch there would meet if the object itself caught it: a text often lies over the button that belongs to it.</summary>
    private static GameObject? TopAt(Vector2 place, GameObject target)
    {
        var hit = HitTest.Top(place);
        var graphic = target.Graphic;
        if (hit == null || graphic == null || graphic.CatchesTouches) return hit;
        graphic.CatchesTouches = true;
        hit = HitTest.Top(place);
        graphic.CatchesTouches = false;
        return hit;
    }

    private static string NameAll()
    {
        var names = new List<string>();
        VisitAll(here =>
        {
            if (AnswersTouches(here) && ObstacleTo(here) == null) names.Add(here.Name);
        });
        if (names.Count == 0) return "what no finger can touch";
        string[] known = [.. names.CountBy(static name => name).Select(static name => name.Value == 1 ? name.Key : $"{name.Key}#1 to #{name.Value}")];
        return string.Join(", ", known.Take(MostNamed)) + (known.Length > MostNamed ? " ..." : "");
    }

    private static void VisitAll(Action<GameObject> visit)
    {
        foreach (var scene in Scenes.Loaded)
            foreach (var root in scene.Roots) Visit(root, visit);
    }

    private static void Visit(GameObject here, Action<GameObject> visit)
    {
        if (!here.ActiveSelf) return;
        visit(here);
        foreach (var child in here.Children) Visit(child, visit);
    }
}
