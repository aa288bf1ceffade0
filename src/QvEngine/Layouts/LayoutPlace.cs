using System.Numerics;

namespace QvEngine.Layouts;

/// <summary>The attributes for place and size of one element.</summary>
internal sealed class LayoutPlace(LayoutElement element, Transform place, Func<string, string> fill)
{
    private static readonly string[] Names = ["size", "width", "height", "anchor", "pivot", "pos", "stretch", "margin", "dock", "scale", "rotation"];

    private Vector4 _margin;

    /// <summary>The side of the parent that the element takes, "fill" for what the others leave, or null.</summary>
    public string? Side { get; } = element.Text("dock");

    public static bool Knows(string attribute) => Names.Contains(attribute);

    /// <summary>
    /// Places the element, except for its docking. A side of which it says nothing has its natural length, and without one (NaN) that of
    /// the parent.
    /// </summary>
    public void Apply(Vector2 naturalSize)
    {
        if (Text("margin") is { } margin) _margin = LayoutValues.ReadVector4(margin);
        string? stretch = Text("stretch");
        if (!Has("size", "anchor", "pos", "stretch", "dock"))
        {
            bool fillsX = float.IsNaN(naturalSize.X) && !Has("width"), fillsY = float.IsNaN(naturalSize.Y) && !Has("height");
            stretch = fillsX ? fillsY ? "both" : "x" : fillsY ? "y" : null;
        }

        if (stretch is not (null or "x" or "y" or "both")) throw new FormatException($"stretch '{stretch}' is none of x, y, both.");

        var (min, max) = Text("anchor") is { } anchor ? ReadAnchor(anchor) : (new Vector2(0.5f), new Vector2(0.5f));
        if (stretch is "x" or "both") (min.X, max.X) = (0, 1);
        if (stretch is "y" or "both") (min.Y, max.Y) = (0, 1);
        (place.AnchorMin, place.AnchorMax) = (min, max);
        place.Pivot = Text("pivot") is { } pivot ? ReadAnchor(pivot).Min : (min + max) / 2;

        var size = Text("size") is { } both ? LayoutValues.ReadVector2(both) : naturalSize;
        if (Text("width") is { } width) size.X = LayoutValues.Number(width);
        if (Text("height") is { } height) size.Y = LayoutValues.Number(height);
        if (float.IsNaN(size.X)) size.X = 100;
        if (float.IsNaN(size.Y)) size.Y = 100;
        var pos = Text("pos") is { } by ? LayoutValues.ReadVector2(by) : Vector2.Zero;
        if (min.X != max.X) (size.X, pos.X) = Span(_margin.X, _margin.Z, place.Pivot.X, pos.X);
        if (min.Y != max.Y) (size.Y, pos.Y) = Span(_margin.W, _margin.Y, place.Pivot.Y, pos.Y);
        (place.SizeDelta, place.AnchoredPosition) = (size, pos);

        if (Text("scale") is { } scale) place.Scale = LayoutValues.ReadVector2(scale);
        if (Text("rotation") is { } rotation) place.Rotation = LayoutValues.Number(rotation);
    }

    /// <summary>How the element stands at its side. It spans the whole side unless it has a length of its own.</summary>
    public Docked Dock()
    {
        if (Side is not ("top" or "bottom" or "left" or "right" or "fill")) throw new FormatException($"dock '{Side}' is none of top, bottom, left, right, fill.");
        bool spans = Side == "fill" || !(Side is "left" or "right" ? Has("size", "height") : Has("size", "width"));
        return new Docked(place, Side, _margin, place.SizeDelta, spans, Text("pos") is { } by ? LayoutValues.ReadVector2(by) : Vector2.Zero);
    }

    private static (float Size, float Pos) Span(float low, float high, float pivot, float pos) => (-low - high, pos + low - ((low + high) * pivot));

    /// <summary>Reads a point of the parent by name ("top right") or as 0..1 from the lower left, or two points that the element spans.</summary>
    private static (Vector2 Min, Vector2 Max) ReadAnchor(string text)
    {
        if (text.Length > 0 && !char.IsLetter(text[0]))
        {
            var numbers = LayoutValues.Numbers(text);
            if (numbers.Length == 4) return (new Vector2(numbers[0], numbers[1]), new Vector2(numbers[2], numbers[3]));
            var point = LayoutValues.ReadVector2(text);
            return (point, point);
        }

        var at = new Vector2(0.5f);
        foreach (string word in LayoutValues.Words(text))
            switch (word)
            {
                case "left": at.X = 0; break;
                case "right": at.X = 1; break;
                case "top": at.Y = 1; break;
                case "bottom": at.Y = 0; break;
                case "center": break;
                default: throw new FormatException($"'{word}' is none of left, right, top, bottom, center.");
            }

        return (at, at);
    }

    private string? Text(string name) => element.Text(name) is { } text ? fill(text) : null;

    private bool Has(params ReadOnlySpan<string> names)
    {
        foreach (string name in names)
            if (element.Attributes.ContainsKey(name)) return true;
        return false;
    }
}
