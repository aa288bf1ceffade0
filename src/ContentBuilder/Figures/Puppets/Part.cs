using SkiaSharp;

namespace ContentBuilder.Figures.Puppets;

/// <summary>A picture on a joint. Several parts of one slot are its looks, such as open and closed eyes; the first one is seen at rest.</summary>
internal sealed record Part(string Slot, string Look, Joint Joint, Action<SKCanvas> Paint)
{
    /// <summary>Where the picture follows which joint, in a row. None: it is stiff.</summary>
    public Anchor[] Anchors { get; init; } = [];

    /// <summary>Its colours are added to what lies below.</summary>
    public bool IsLight { get; init; }

    /// <summary>Only shown by an animation.</summary>
    public bool IsHidden { get; init; }

    /// <summary>Share of the figure's pixels for each unit. A soft shadow needs few.</summary>
    public float Sharpness { get; init; } = 1;
}
