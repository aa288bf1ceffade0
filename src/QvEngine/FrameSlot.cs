namespace QvEngine;

/// <summary>Where a component stands in the lists of the frame loop (-1: nowhere), so that it can leave them without a search.</summary>
internal sealed class FrameSlot
{
    public int Frame { get; set; } = -1;

    public int Animate { get; set; } = -1;

    public int LateFrame { get; set; } = -1;
}
