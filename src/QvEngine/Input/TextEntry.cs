using QvEngine.Widgets;
using QvValues;

namespace QvEngine.Input;

/// <summary>Tells the window whether the player is writing, and where, so that the system offers its keyboard and its characters there.</summary>
public static class TextEntry
{
    /// <summary>A field waits for text.</summary>
    public static bool IsWanted => Writer != null;

    /// <summary>The field in which the player writes, one at a time. Setting it lets the system begin anew, even when it is the same one.</summary>
    internal static InputField? Writer
    {
        get;
        set => (field, Session) = (value, value == null ? null : new object());
    }

    /// <summary>Another one each time that the system has to begin, and null while nobody writes.</summary>
    internal static object? Session { get; private set; }

    /// <summary>The caret's place on the screen.</summary>
    public static Rect Caret { get; internal set; }
}
