using System.Numerics;

namespace QvEngine.Input;

/// <summary>Plays the player's part in tests and headless runs. Every call lets the frames pass that a hand would need.</summary>
public static class Finger
{
    /// <summary>Taps the middle of an object. Fails when something else lies over it: the player could not tap it either.</summary>
    public static void Tap(GameObject target)
    {
        Check(target);
        Tap(Middle(target));
    }

    public static void Tap(Component target) => Tap(target.GameObject);

    public static void Tap(Vector2 place) => Hold(place, 0);

    /// <summary>Puts a finger on an object for so many seconds of real time.</summary>
    public static void Hold(Component target, float seconds)
    {
        Check(target.GameObject);
        Hold(Middle(target.GameObject), seconds);
    }

    public static void Hold(Vector2 place, float seconds)
    {
        Down(place);
        Pass(seconds);
        Up(place);
    }

    /// <summary>Draws a finger from one point to another at an even pace.</summary>
    public static void Drag(Vector2 from, Vector2 to, float seconds = 0.2f)
    {
        Down(from);
        int frames = Math.Max(1, (int)MathF.Round(seconds / Time.Step));
        for (int i = 1; i <= frames; i++) Move(Vector2.Lerp(from, to, i / (float)frames));
        Up(to);
    }

    public static void Down(Vector2 place)
    {
        InputFeed.TouchDown(0, place);
        FrameLoop.Step();
    }

    public static void Move(Vector2 place)
    {
        InputFeed.TouchMove(0, place);
        FrameLoop.Step();
    }

    public static void Up(Vector2 place)
    {
        InputFeed.TouchUp(0, place);
        FrameLoop.Step();
    }

    public static void Press(Key key)
    {
        InputFeed.KeyDown(key);
        InputFeed.KeyUp(key);
        FrameLoop.Step();
    }

    public static void Type(string text)
    {
        foreach (var rune in text.EnumerateRunes()) InputFeed.Text(rune.ToString());
        FrameLoop.Step();
    }

    /// <summary>Lets so many seconds go by.</summary>
    public static void Pass(float seconds)
    {
        for (int frames = (int)MathF.Round(seconds / Time.Step); frames > 0; frames--) FrameLoop.Step();
    }

    private static Vector2 Middle(GameObject target) => ScreenSearch.MiddleOf(target);

    private static void Check(GameObject target)
    {
        if (ScreenSearch.ObstacleTo(target) is { } obstacle) throw new InvalidOperationException($"{obstacle}.");
    }
}
