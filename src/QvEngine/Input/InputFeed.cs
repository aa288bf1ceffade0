using System.Numerics;
using System.Runtime.InteropServices;

namespace QvEngine.Input;

/// <summary>
/// Where the window, and tests in its place, report what the player does. The next frame works it in, in this order. Places are points of
/// the 720 x 1280 screen with y upwards. The mouse is touch 0 while its button is down.
/// </summary>
public static class InputFeed
{
    /// <summary>More touches than anybody makes while the game stands still for a moment.</summary>
    private const int MostTouches = 10;

    private static List<InputEvent> _waiting = [];
    private static List<InputEvent> _taken = [];

    public static void TouchDown(int id, Vector2 position)
    {
        // What a program clicks faster than frames come would else go on long after it was stopped.
        if (_waiting.Count(static waiting => waiting.Kind == InputKind.TouchDown) < MostTouches) _waiting.Add(new InputEvent(InputKind.TouchDown, id, position));
    }

    public static void TouchMove(int id, Vector2 position)
    {
        // A mouse may report a thousand places a second; between two frames only the last one counts.
        var moved = new InputEvent(InputKind.TouchMove, id, position);
        if (_waiting.Count > 0 && _waiting[^1] is { Kind: InputKind.TouchMove } last && last.Number == (float)id) _waiting[^1] = moved;
        else _waiting.Add(moved);
    }

    public static void TouchUp(int id, Vector2 position) => _waiting.Add(new InputEvent(InputKind.TouchUp, id, position));

    /// <summary>The system took the touch away: nothing is clicked or dropped.</summary>
    public static void TouchCancel(int id) => _waiting.Add(new InputEvent(InputKind.TouchCancel, id));

    /// <summary>The wheel turned over a point, upwards by so many notches, or to the left.</summary>
    public static void Wheel(Vector2 position, float notches, bool isSideways = false) =>
        _waiting.Add(new InputEvent(isSideways ? InputKind.WheelSideways : InputKind.Wheel, notches, position));

    public static void KeyDown(Key key) => _waiting.Add(new InputEvent(InputKind.KeyDown, (int)key));

    public static void KeyUp(Key key) => _waiting.Add(new InputEvent(InputKind.KeyUp, (int)key));

    /// <summary>The player wrote something; a composition that was under way is finished by it.</summary>
    public static void Text(string text) => _waiting.Add(new InputEvent(InputKind.Text, 0, default, text));

    /// <summary>A character is being put together (Korean, Japanese, Chinese). An empty text ends that without a result.</summary>
    public static void Composition(string text, int caret) => _waiting.Add(new InputEvent(InputKind.Composition, caret, default, text));

    /// <summary>
    /// What the frame works in; it stays readable until the next call. A touch that follows the end of another one waits for the next frame:
    /// after a moment of standstill, the second half of a double click would else meet a page or popup that is not laid out yet.
    /// </summary>
    internal static ReadOnlySpan<InputEvent> Take()
    {
        (_waiting, _taken) = (_taken, _waiting);
        _waiting.Clear();
        var reported = CollectionsMarshal.AsSpan(_taken);
        int count = CountOfFrame(reported);
        _waiting.AddRange(reported[count..]);
        return reported[..count];
    }

    internal static void Clear() => _waiting.Clear();

    private static int CountOfFrame(ReadOnlySpan<InputEvent> reported)
    {
        bool hasEnded = false;
        for (int i = 0; i < reported.Length; i++)
        {
            if (hasEnded && reported[i].Kind == InputKind.TouchDown) return i;
            hasEnded |= reported[i].Kind is InputKind.TouchUp or InputKind.TouchCancel;
        }

        return reported.Length;
    }
}
