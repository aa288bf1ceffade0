using QvEngine;
using QvEngine.Widgets;

namespace Game.Ui.Widgets;

/// <summary>Glides along the object that it stands in while pages are swiped: from its left end at the first page to its right end at the last.</summary>
public sealed class PageMarker : Component
{
    public Pager? Pages { get; set; }

    protected override void OnLateFrame()
    {
        if (Pages == null || GameObject.Parent is not { } track) return;
        float room = track.Transform.Width - Transform.Width;
        Transform.AnchoredPosition = Transform.AnchoredPosition with { X = room * (Math.Clamp(Pages.HorizontalPosition, 0, 1) - 0.5f) };
    }
}
