using QvEngine;
using QvEngine.Widgets;

namespace Game.Ui.Widgets;

/// <summary>Makes its object as large as the text of another one needs, such as a frame that does not stand around it.</summary>
public sealed class UIFollowRectSize : Component
{
    public GameObject? Target { get; set; }

    public float OffsetX { get; set; }

    public float OffsetY { get; set; }

    public bool FollowX { get; set; } = true;

    public bool FollowY { get; set; } = true;

    /// <summary>Done by itself when the object is shown.</summary>
    public void Follow()
    {
        if (Target == null || Target.Get<IMeasured>() is not { } content) return;
        if (FollowX) Transform.Width = content.Measure(float.PositiveInfinity).X + OffsetX;
        if (FollowY) Transform.Height = content.Measure(Target.Transform.Width).Y + OffsetY;
    }

    protected override void OnShown() => Follow();
}
