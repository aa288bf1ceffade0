using System.Numerics;
using QvEngine;
using QvEngine.Drawing;

namespace Game.Ui;

/// <content>Places on the screen, and what a picture shows of itself.</content>
public static partial class UIUtils
{
    /// <summary>Where something lies from the middle of a canvas.</summary>
    public static Vector2 WorldToCanvasPosition(Canvas canvas, Vector2 position) => canvas.Transform.ToLocal(position) - canvas.Transform.Rect.Center;

    /// <summary>The same for a place in parts of the screen, from its lower left corner.</summary>
    public static Vector2 ViewportToCanvasPosition(Canvas canvas, Vector2 position) => (position - new Vector2(0.5f)) * canvas.Transform.Size;

    /// <summary>The same in the screen's own units.</summary>
    public static Vector2 ScreenToCanvasPosition(Canvas canvas, Vector2 position) => ViewportToCanvasPosition(canvas, position / Screen.Size);

    /// <summary>The nearest place to this one, from the middle of an area, at which something lies inside it as a whole. What is too large lies in the middle.</summary>
    public static Vector2 KeepInsidePosition(Vector2 target, Vector2 source, Vector2 position)
    {
        var room = Vector2.Max((target - source) / 2, Vector2.Zero);
        return Vector2.Clamp(position, -room, room);
    }

    /// <summary>Moves the part of the picture that is seen.</summary>
    public static void SetImageUVTiling(RawImage image, float x, float y) => image.Part = image.Part with { X = x, Y = y };
}
