using QvValues;

namespace QvEngine.Drawing;

/// <summary>
/// Finds texts on the screen that a player cannot read well: cut off, lying over each other, or pressed against the edge of their picture. It goes
/// over the whole scene: for tests and for whoever makes layouts, not for the game.
/// </summary>
public static class TextFit
{
    /// <summary>How much free room letters need towards an edge.</summary>
    private const float Free = 3;

    /// <summary>How far two texts may reach into each other. Their lines have some room of their own.</summary>
    private const float Overlap = 3;

    private static Rect ScreenRect => new(-Screen.Width / 2, -Screen.Height / 2, Screen.Width, Screen.Height);

    /// <summary>One line for each fault. Everything below a picture that covers the screen is out of sight.</summary>
    public static IReadOnlyList<string> FindFaults()
    {
        var seen = new List<(Text Text, Rect Ink)>();
        foreach (var scene in Scenes.Loaded)
            foreach (var root in scene.Roots)
                if (!StandsAbove(root)) Collect(root, null, seen);
        foreach (var canvas in Canvas.InOrder())
            if (StandsAbove(canvas.GameObject)) Collect(canvas.GameObject, null, seen);

        var faults = new List<string>();
        for (int i = 0; i < seen.Count; i++)
        {
            var (text, ink) = seen[i];
            if (FaultOf(text, ink) is { } fault) faults.Add($"{Describe(text)} {fault}");
            for (int j = 0; j < i; j++)
                if (seen[j].Text != text && Meet(seen[j].Ink, ink)) faults.Add($"{Describe(text)} lies over {Describe(seen[j].Text)}");
        }

        return faults;
    }

    /// <param name="window">What of it can be seen, where something scrolls. Texts that are partly out of it only wait to be scrolled in.</param>
    private static void Collect(GameObject here, Rect? window, List<(Text Text, Rect Ink)> seen)
    {
        if (!here.ActiveSelf || here.Get<CanvasGroup>() is { IsShown: true, Alpha: < 0.1f }) return;
        var place = BoundsOf(here.Transform, here.Transform.Rect);
        if (here.Graphic is Image { IsShown: true, Color.A: > 0.4f, Sprite: not null } && Holds(place, ScreenRect, -1)) seen.Clear();
        if (here.Graphic is Text { IsShown: true, Color.A: > 0.1f, Value.Length: > 0 } text && InkOf(text) is { } ink &&
            (window is { } open ? Holds(open, ink, 0) && Holds(ScreenRect, ink, Free) : ink.Overlaps(ScreenRect))) seen.Add((text, ink));
        if (here.Get<Mask>() != null) window = window is { } outer ? Common(outer, place) : place;
        foreach (var child in here.Children)
            if (!StandsAbove(child)) Collect(child, window, seen);
    }

    private static bool StandsAbove(GameObject here) => here.Get<Canvas>() is { IsShown: true, SortingOrder: > 0 };

    private static string? FaultOf(Text text, Rect ink)
    {
        foreach (var line in text.Layout.Lines)
            if (line.IsCut) return "is cut off";
        if (!Holds(ScreenRect, ink, Free)) return "touches the edge of the screen";

        var own = BoundsOf(text.Transform, text.Transform.Rect);
        for (var above = text.GameObject.Parent; above != null; above = above.Parent)
        {
            // A text that was put outside of a picture has its place there.
            if (above.Graphic is not Image { IsShown: true, Sprite: not null }) continue;
            var frame = BoundsOf(above.Transform, above.Transform.Rect);
            if (Holds(frame, own, 0)) return Holds(frame, ink, Free) ? null : $"touches the edge of {above.Name}";
        }

        return null;
    }

    /// <summary>Where the letters are on the screen, without the room around them. Null for blanks.</summary>
    private static Rect? InkOf(Text text)
    {
        var layout = text.Layout;
        var lines = layout.Lines;
        if (lines.Length == 0 || layout.Width <= 0) return null;
        float left = float.MaxValue, right = float.MinValue;
        foreach (ref readonly var line in lines)
        {
            left = MathF.Min(left, line.X);
            right = MathF.Max(right, line.X + line.Width);
        }

        var rect = text.Transform.Rect;
        float free = rect.Height - layout.Height;
        float top = rect.MaxY - (text.VerticalAlign switch { VerticalAlign.Top => 0, VerticalAlign.Middle => free / 2, _ => free });
        float letter = text.ShownSize;
        float upper = top - lines[0].Baseline + (letter * 0.75f), lower = top - lines[^1].Baseline - (letter * 0.1f);
        return BoundsOf(text.Transform, new Rect(rect.X + left, lower, right - left, upper - lower));
    }

    private static Rect BoundsOf(Transform transform, Rect rect) => Mask.BoundsOf(transform.WorldMatrix, rect);

    private static bool Holds(Rect outer, Rect inner, float free) =>
        inner.X >= outer.X + free && inner.Y >= outer.Y + free && inner.MaxX <= outer.MaxX - free && inner.MaxY <= outer.MaxY - free;

    /// <summary>What can be seen through both. A list in a list shows no more than the outer one.</summary>
    private static Rect Common(Rect a, Rect b)
    {
        float x = MathF.Max(a.X, b.X), y = MathF.Max(a.Y, b.Y);
        return new Rect(x, y, MathF.Min(a.MaxX, b.MaxX) - x, MathF.Min(a.MaxY, b.MaxY) - y);
    }

    private static bool Meet(Rect a, Rect b) =>
        MathF.Min(a.MaxX, b.MaxX) - MathF.Max(a.X, b.X) > Overlap && MathF.Min(a.MaxY, b.MaxY) - MathF.Max(a.Y, b.Y) > Overlap;

    private static string Describe(Text text) => $"{(text.GameObject.Parent is { } parent ? parent.Name : "")}/{text.GameObject.Name} \"{text.PlainValue}\"";
}
