using System.Numerics;
using System.Runtime.InteropServices;

namespace QvEngine.Drawing;

/// <summary>A corner of a mesh: its place on the screen in units, its point of the texture in pixels, and its colour.</summary>
[StructLayout(LayoutKind.Sequential)]
public readonly record struct Vertex(Vector2 Position, Vector2 Texel, QvValues.Color Color);
