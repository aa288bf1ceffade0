namespace QvEngine.Drawing;

/// <summary>Opacity and touches of an object and all below it, whatever canvases they stand on.</summary>
[Layouts.EveryElement]
public sealed class CanvasGroup : DrawScope
{
    /// <summary>0..1. At 0 nothing is drawn, but touches are still caught.</summary>
    public float Alpha { get; set; } = 1;

    /// <summary>False: touches go through the whole group as if it were not there.</summary>
    public bool CatchesTouches { get; set; } = true;

    /// <summary>False: buttons and the like below do not react. They still catch the touch.</summary>
    public bool IsInteractable { get; set; } = true;
}
