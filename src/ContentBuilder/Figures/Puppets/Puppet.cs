using SkiaSharp;

namespace ContentBuilder.Figures.Puppets;

/// <summary>A figure in parts: joints, pictures on them from back to front, and the names of its movements.</summary>
internal sealed class Puppet
{
    private readonly Dictionary<string, Joint> _joints = [];
    private readonly List<Part> _parts = [];

    public IReadOnlyCollection<Joint> Joints => _joints.Values;

    public IReadOnlyList<Part> Parts => _parts;

    /// <summary>Holds every part as it is painted.</summary>
    public SKRect Area { get; init; } = new(-190, -330, 190, 60);

    /// <summary>Where the figure can be hit and touched, as it stands.</summary>
    public SKRect Box { get; set; } = new(-44, -190, 44, 0);

    /// <summary>Places for effects by name, each on a joint.</summary>
    public Dictionary<string, Anchor> Points { get; } = [];

    /// <summary>For each animation the movement in the book of movements.</summary>
    public Dictionary<string, string> Moves { get; } = [];

    /// <summary>How much larger than painted it is shown.</summary>
    public float Grow { get; set; } = 1;

    /// <summary>How fast it moves compared with others.</summary>
    public float Pace { get; set; } = 1;

    /// <summary>How far it moves compared with others.</summary>
    public float Vigour { get; set; } = 1;

    public Joint this[string joint] => _joints[joint];

    public Joint? Find(string joint) => _joints.GetValueOrDefault(joint);

    public Joint Joint(string name, string? parent, float x, float y, float turn = 0, Sway? sway = null)
    {
        var joint = new Joint(name, parent is null ? null : _joints[parent], x, y) { Turn = turn, Sway = sway };
        _joints.Add(name, joint);
        return joint;
    }

    /// <summary>
    /// The first joints of everything that walks or hops: "root" stays in its place, "step" takes the figure and its shadow along, and "lift" raises,
    /// leans and squashes all of it about the ground. Body and feet belong on "lift", so that none is left behind.
    /// </summary>
    public void Stand()
    {
        Joint("root", null, 0, 0);
        Joint("step", "root", 0, 0);
        Joint("lift", "step", 0, 0);
    }

    /// <summary>Adds a stiff picture in front of all before it, or one more look of a slot.</summary>
    public void Add(string slot, string joint, Action<SKCanvas> paint, string? look = null) => _parts.Add(new Part(slot, look ?? slot, _joints[joint], paint));

    public void Add(Part part) => _parts.Add(part);

    /// <summary>Leaves what a still picture needs: no movements, and one look in each slot, which is the first unless another is named.</summary>
    public void Freeze(params (string Slot, string Look)[] looks)
    {
        Moves.Clear();
        var shown = _parts.GroupBy(static part => part.Slot).Select(slot => slot.FirstOrDefault(part => looks.Contains((part.Slot, part.Look)), slot.First())).ToHashSet();
        _parts.RemoveAll(part => !shown.Contains(part));
    }

    /// <summary>Adds a picture that bends along joints.</summary>
    public void Bend(string slot, Action<SKCanvas> paint, params Anchor[] anchors) => _parts.Add(new Part(slot, slot, anchors[0].Joint, paint) { Anchors = anchors });
}
