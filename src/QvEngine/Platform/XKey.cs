using System.Runtime.InteropServices;

namespace QvEngine.Platform;

/// <summary>A key that went down or up, as the X library hands it on. Its functions may write to all of the room that an event can take.</summary>
[StructLayout(LayoutKind.Sequential, Size = 192)]
internal struct XKey
{
    public const int Down = 2, Up = 3;

    public int Type;
    public nuint Serial;
    public int IsSent;
    public nint Display;
    public nuint Window, Root, Child, Time;
    public int X, Y, RootX, RootY;
    public uint Modifiers, Code;
    public int IsSameScreen;
}
