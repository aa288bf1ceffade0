using System.Globalization;
using System.Text;
using ContentBuilder.Art;
using ContentBuilder.Atlases;
using SkiaSharp;

namespace ContentBuilder.Figures.Puppets;

/// <summary>A figure's parts as pixels on one page, and the lines of the skeleton file that say what they are and where they belong.</summary>
internal sealed class PaintedPuppet : IDisposable
{
    private readonly StringBuilder _lines = new();
    private readonly Puppet _puppet;
    private readonly float _density;

    /// <param name="puppet">The figure.</param>
    /// <param name="density">Pixels for each unit.</param>
    public PaintedPuppet(Puppet puppet, float density)
    {
        (_puppet, _density) = (puppet, density * puppet.Grow);
        var cutouts = new Cutout[puppet.Parts.Count];
        Cores.Share(cutouts.Length, i => cutouts[i] = Paint(puppet.Parts[i]));
        var pages = AtlasPacker.Pack(cutouts);
        if (pages.Count != 1) throw new InvalidOperationException("a figure must fit on one page: lower its density");
        Page = AtlasWriter.Join(pages[0]);
        foreach (var joint in puppet.Joints) WriteJoint(joint);
        foreach (var slot in puppet.Parts.DistinctBy(static part => part.Slot)) Line($"slot {slot.Slot} {slot.Joint.Name} {(slot.IsHidden ? "-" : slot.Look)}{(slot.IsLight ? " light" : "")}");
        var places = pages[0].Sprites.ToDictionary(static sprite => sprite.Cutout, static sprite => sprite.Place);
        for (int i = 0; i < cutouts.Length; i++) WritePart(puppet.Parts[i], cutouts[i], places[cutouts[i]]);
        WritePlaces();
        foreach (var cutout in cutouts) cutout.Dispose();
    }

    /// <summary>All pictures of the figure.</summary>
    public SKBitmap Page { get; }

    /// <summary>The lines for joints, slots and pictures.</summary>
    public string Lines => _lines.ToString();

    public void Dispose() => Page.Dispose();

    private Cutout Paint(Part part)
    {
        var area = _puppet.Area;
        return Cutout.Paint(new Sprite(part.Slot + part.Look, area.Width, area.Height, canvas =>
        {
            canvas.Translate(-area.Left, -area.Top);
            Brush.WithThinLines(MathF.Pow(_puppet.Grow, -.55f), () => part.Paint(canvas));
        }), _density * part.Sharpness);
    }

    /// <summary>From the painters' units, which count downwards, to those of the file.</summary>
    private SKPoint Show(SKPoint place) => new(place.X * _puppet.Grow, -place.Y * _puppet.Grow);

    private void WriteJoint(Joint joint)
    {
        var place = Show(joint.Stand.MapPoint(joint.Place));
        Line($"bone {joint.Name} {joint.Parent?.Name ?? "-"} {place.X:0.##} {place.Y:0.##} {joint.StandingTurn:0.##}");
    }

    private void WritePart(Part part, Cutout cutout, SKPointI place)
    {
        float density = _density * part.Sharpness;
        var visible = cutout.Visible;
        if (part.Anchors.Length == 0)
        {
            var middle = Show(part.Joint.Stand.MapPoint(_puppet.Area.Left + ((visible.Left + visible.Right) / 2f / density), _puppet.Area.Top + ((visible.Top + visible.Bottom) / 2f / density)));
            Line($"part {part.Slot} {part.Look} {place.X} {place.Y} {visible.Width} {visible.Height} {middle.X:0.##} {middle.Y:0.##} {visible.Width / density * _puppet.Grow:0.##} {visible.Height / density * _puppet.Grow:0.##} {part.Joint.StandingTurn:0.##}");
            return;
        }

        var mesh = new PartMesh(part, cutout, _puppet.Area, density);
        Line($"mesh {part.Slot} {part.Look}");
        foreach (var point in mesh.Points)
        {
            var at = Show(new SKPoint(point.Standing.X, point.Standing.Y));
            float u = ((point.Painted.X - _puppet.Area.Left) * density) - visible.Left + place.X, v = ((point.Painted.Y - _puppet.Area.Top) * density) - visible.Top + place.Y;
            Line($"vertex {at.X:0.##} {at.Y:0.##} {u:0.#} {v:0.#}{string.Concat(point.Follows.Select(static follow => string.Create(CultureInfo.InvariantCulture, $" {follow.Joint.Name} {follow.Share:0.###}")))}");
        }

        Line($"triangles {string.Join(' ', mesh.Triangles)}");
    }

    private void WritePlaces()
    {
        var root = _puppet.Joints.First().Name;
        SKPoint low = Show(new SKPoint(_puppet.Box.Left, _puppet.Box.Bottom)), high = Show(new SKPoint(_puppet.Box.Right, _puppet.Box.Top));
        Line($"slot box {root} box");
        Line($"box box box {low.X:0.##} {low.Y:0.##} {low.X:0.##} {high.Y:0.##} {high.X:0.##} {high.Y:0.##} {high.X:0.##} {low.Y:0.##}");
        foreach (var (name, anchor) in _puppet.Points)
        {
            var place = Show(anchor.Joint.Stand.MapPoint(anchor.X, anchor.Y));
            Line($"slot {name} {anchor.Joint.Name} {name}");
            Line($"point {name} {name} {place.X:0.##} {place.Y:0.##}");
        }
    }

    private void Line(FormattableString line) => _lines.Append(line.ToString(CultureInfo.InvariantCulture)).Append('\n');
}
