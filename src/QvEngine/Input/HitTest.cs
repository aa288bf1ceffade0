using System.Numerics;
using QvEngine.Drawing;

namespace QvEngine.Input;

/// <summary>Finds what lies under a point of the screen, in the reverse of the order in which it is drawn.</summary>
public static class HitTest
{
    /// <summary>The topmost object that catches touches there, or null. Nothing at or below <paramref name="ignored"/> counts.</summary>
    public static GameObject? Top(Vector2 point, GameObject? ignored = null)
    {
        // What waits beside the screen is not seen, also when the window is wider.
        if (Math.Abs(point.X) > Screen.Width / 2 || Math.Abs(point.Y) > Screen.Height / 2) return null;
        var canvases = Canvas.InOrder();
        int next = canvases.Length - 1;
        for (; next >= 0 && canvases[next].SortingOrder >= 0; next--)
            if (TopOfCanvas(canvases[next], point, ignored) is { } hit) return hit;
        for (int i = Scenes.Loaded.Count - 1; i >= 0; i--)
        {
            var roots = Scenes.Loaded[i].Roots;
            for (int j = roots.Length - 1; j >= 0; j--)
                if (TopOfTree(roots[j], true, point, ignored) is { } hit) return hit;
        }

        for (; next >= 0; next--)
            if (TopOfCanvas(canvases[next], point, ignored) is { } hit) return hit;
        return null;
    }

    private static GameObject? TopOfCanvas(Canvas canvas, Vector2 point, GameObject? ignored)
    {
        if (!canvas.OverridesSorting) return null;
        for (var above = canvas.GameObject.Parent; above != null; above = above.Parent)
        {
            if (above == ignored) return null;
            for (var scope = above.Scope; scope != null; scope = scope.Next)
                if (scope is CanvasGroup { IsShown: true, CatchesTouches: false } or Canvas { Enabled: false }) return null;
        }

        return TopOfTree(canvas.GameObject, canvas.TakesTouches, point, ignored, canvas);
    }

    /// <summary>Looks at an object and all below it, but for canvases with an order of their own.</summary>
    private static GameObject? TopOfTree(GameObject here, bool takesTouches, Vector2 point, GameObject? ignored, Canvas? from = null)
    {
        if (!here.ActiveSelf || here == ignored) return null;
        bool showsChildren = true;
        for (var scope = here.Scope; scope != null; scope = scope.Next)
        {
            if (scope is CanvasGroup { IsShown: true, CatchesTouches: false }) return null;
            if (scope is Canvas canvas && !ReferenceEquals(canvas, from))
            {
                if (!canvas.Enabled || canvas.OverridesSorting) return null;
                takesTouches = canvas.TakesTouches;
            }

            showsChildren &= !scope.IsShown || scope.Shows(point);
        }

        for (int i = here.ChildCount - 1; showsChildren && i >= 0; i--)
            if (TopOfTree(here.Child(i), takesTouches, point, ignored) is { } hit) return hit;

        return takesTouches && here.Graphic is { CatchesTouches: true, IsShown: true } && here.Transform.Contains(point) && !IsLetThrough(here, point) ? here : null;
    }

    private static bool IsLetThrough(GameObject here, Vector2 point)
    {
        foreach (var component in here.Components)
            if (component is ITouchFilter filter && component.IsShown && !filter.Catches(point)) return true;
        return false;
    }
}
