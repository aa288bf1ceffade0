using System.Numerics;

namespace QvEngine;

/// <summary>The player's screen in the units that all layouts use, whatever the window's size in pixels.</summary>
public static class Screen
{
    public const float Width = 720;

    public const float Height = 1280;

    public static Vector2 Size => new(Width, Height);
}
