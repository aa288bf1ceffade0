using System.Numerics;
using System.Runtime.InteropServices;

namespace QvEngine.Input;

/// <summary>What the player does in this frame. Widgets get their touches from <see cref="TouchDispatcher"/>; this is for those who watch.</summary>
public static class InputState
{
    private static readonly List<Touch> Current = [];
    private static readonly Stack<Touch> Spare = [];
    private static readonly HashSet<Key> Held = [];
    private static readonly HashSet<Key> New = [];

    /// <summary>A key went down, or is repeated because it is held.</summary>
    public static event Action<Key>? KeyPressed;

    /// <summary>The player wrote something.</summary>
    public static event Action<string>? TextTyped;

    /// <summary>A character is being put together: its text so far, and the caret's place in it.</summary>
    public static event Action<string, int>? TextComposed;

    /// <summary>The touches that are down or ended in this frame.</summary>
    public static ReadOnlySpan<Touch> Touches => CollectionsMarshal.AsSpan(Current);

    /// <summary>Where the mouse or the last finger was seen.</summary>
    public static Vector2 Pointer { get; private set; }

    /// <summary>Whether a second finger counts while the first one is down.</summary>
    public static bool AllowsSeveralTouches { get; set; }

    /// <summary>The back key (Escape) went down in this frame.</summary>
    public static bool BackPressed => New.Contains(Key.Back);

    /// <summary>Any key or touch went down in this frame, or something was written: an input method keeps the keys to itself.</summary>
    public static bool AnythingPressed { get; private set; }

    /// <summary>Any key or touch is down.</summary>
    public static bool AnythingDown => Current.Count > 0 || Held.Count > 0;

    /// <summary>The wheel turned in this frame.</summary>
    public static bool WheelTurned { get; private set; }

    public static bool IsDown(Key key) => Held.Contains(key);

    public static bool WentDown(Key key) => New.Contains(key);

    /// <summary>Keeps a key from all who ask in this frame whether it went down. Call it in <see cref="KeyPressed"/>, which comes before them.</summary>
    public static void Take(Key key) => New.Remove(key);

    /// <summary>Works in what was reported since the last frame, in its order, and lets the widgets answer.</summary>
    internal static void Advance()
    {
        New.Clear();
        AnythingPressed = WheelTurned = false;
        for (int i = Current.Count - 1; i >= 0; i--)
        {
            (Current[i].Began, Current[i].Delta) = (false, default);
            if (Current[i].IsDown) continue;
            Spare.Push(Current[i]);
            Current.RemoveAt(i);
        }

        foreach (ref readonly var happened in InputFeed.Take())
            try
            {
                Apply(in happened);
            }
            catch (Exception error)
            {
                Log.Error("Input", error);
            }

        for (int i = 0; i < Current.Count; i++)
            if (Current[i].IsDown) TouchDispatcher.Stay(Current[i]);
    }

    internal static void Reset()
    {
        InputFeed.Clear();
        Current.Clear();
        Held.Clear();
        New.Clear();
        AnythingPressed = WheelTurned = AllowsSeveralTouches = false;
        TouchBlock.EndAll();
        TouchDispatcher.Reset();
    }

    private static void Apply(in InputEvent happened)
    {
        if (happened.Kind is InputKind.TouchDown or InputKind.TouchMove or InputKind.TouchUp) Pointer = happened.Position;
        switch (happened.Kind)
        {
            case InputKind.TouchDown:
                BeginTouch(in happened);
                break;
            case InputKind.TouchMove or InputKind.TouchUp or InputKind.TouchCancel:
                if (Find((int)happened.Number) is { } touch) ChangeTouch(touch, in happened);
                break;
            case InputKind.Wheel or InputKind.WheelSideways:
                WheelTurned = true;
                TouchDispatcher.Wheel(happened.Position, happened.Number, happened.Kind == InputKind.WheelSideways);
                break;
            case InputKind.KeyDown:
                if (Held.Add((Key)happened.Number)) New.Add((Key)happened.Number);
                AnythingPressed = true;
                KeyPressed?.Invoke((Key)happened.Number);
                break;
            case InputKind.KeyUp:
                Held.Remove((Key)happened.Number);
                break;
            case InputKind.Text:
                AnythingPressed = true;
                TextTyped?.Invoke(happened.Text);
                break;
            case InputKind.Composition:
                AnythingPressed = true;
                TextComposed?.Invoke(happened.Text, (int)happened.Number);
                break;
        }
    }

    private static Touch? Find(int id)
    {
        foreach (var touch in Current)
            if (touch.Id == id && touch.IsDown) return touch;
        return null;
    }

    private static void BeginTouch(in InputEvent happened)
    {
        AnythingPressed = true;
        if (Find((int)happened.Number) is not null || (!AllowsSeveralTouches && Current.Exists(static other => other.IsDown))) return;
        if (!Spare.TryPop(out var touch)) touch = new Touch();
        Current.Add(touch);
        (touch.Id, touch.Start, touch.Position, touch.Delta) = ((int)happened.Number, happened.Position, happened.Position, default);
        (touch.IsDown, touch.Began, touch.Ended, touch.Since) = (true, true, false, Time.UnscaledNow);
        TouchDispatcher.Down(touch);
    }

    private static void ChangeTouch(Touch touch, in InputEvent happened)
    {
        if (happened.Kind == InputKind.TouchCancel)
        {
            // To those who answer it is still down, as in every touch that is taken away.
            TouchDispatcher.Cancel(touch);
            (touch.IsDown, touch.Ended) = (false, true);
            return;
        }

        touch.Delta += happened.Position - touch.Position;
        touch.Position = happened.Position;
        if (happened.Kind == InputKind.TouchMove) return;
        TouchDispatcher.Stay(touch);
        (touch.IsDown, touch.Ended) = (false, true);
        TouchDispatcher.Up(touch);
    }
}
