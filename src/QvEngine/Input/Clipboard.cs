namespace QvEngine.Input;

/// <summary>What the player copied. The window ties it to the system's clipboard; without one it works within the game.</summary>
public static class Clipboard
{
    private static string _copied = "";

    internal static Func<string> Read { get; set; } = static () => _copied;

    internal static Action<string> Write { get; set; } = static text => _copied = text;

    public static string Text
    {
        get => Read();
        set => Write(value);
    }
}
