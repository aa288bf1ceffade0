using QvEngine.Widgets;
using QvValues;

namespace QvEngine.Input;

/// <summary>Tells the window whether the player is writing, and where, so that the system offers its keyboard and its characters there.</summary>
public static class TextEntry
{
    /// <summary>A field waits for text.</summary>
    public static bool IsWanted => Writer != null;

    /// <summary>The field in which the player writes, one at a time.</summary>
    internal static InputField? Writer { get; set; }

    /// <summary>The caret's place on the screen.</summary>
    public static Rect Caret { get; internal set; }
}
