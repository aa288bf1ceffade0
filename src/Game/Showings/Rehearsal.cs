using System.Collections;
using System.Numerics;
using Game.Showings.Practice;
using QvEngine;
using QvEngine.Input;
using QvEngine.Widgets;

namespace Game.Showings;

/// <summary>Plays the player's part for a film, through the same input as a window: nothing is reached that a finger could not reach.</summary>
public sealed class Rehearsal : Component
{
    private const int SwipeFrames = 6;

    public static void Begin(IEnumerable<Cue> cues)
    {
        var rehearsal = new GameObject("Rehearsal").Add<Rehearsal>();
        rehearsal.StartRoutine(Perform([.. cues.OrderBy(static cue => cue.Seconds)]));
    }

    private static IEnumerator Perform(Cue[] cues)
    {
        double start = Time.UnscaledNow;
        foreach (var cue in cues)
        {
            while (Time.UnscaledNow - start < cue.Seconds) yield return null;
            if (cue.Keys.Length > 0) yield return Press(cue);
            else if (FindWay(cue) is var (from, to)) yield return Draw(from, to);
            else Log.Error($"At {cue.Seconds} s there is no {cue.Target ?? "board"} on the screen.");
        }
    }

    private static IEnumerator Press(Cue cue)
    {
        foreach (var key in cue.Keys) InputFeed.KeyDown(key);
        yield return null;
        for (int i = cue.Keys.Length - 1; i >= 0; i--)
        {
            InputFeed.KeyUp(cue.Keys[i]);
            yield return null;
        }
    }

    private static (Vector2 From, Vector2 To)? FindWay(Cue cue)
    {
        if (cue is { From: { } from, To: { } to })
        {
            var scene = Scenes.Find<QvDummyScene>();
            return scene == null ? null : (scene.Puzzle.GetBlockCoordPos(from.x, from.y), scene.Puzzle.GetBlockCoordPos(to.x, to.y));
        }

        var buttons = new List<Button>();
        foreach (var root in Scenes.Active.Roots) root.GetAllInChildren(buttons);
        var button = buttons.Find(one => one.IsActiveAndEnabled && one.GameObject.Name == cue.Target);
        if (button == null) return null;
        var middle = button.Transform.ToWorld(button.Transform.Rect.Center);
        return (middle, middle);
    }

    private static IEnumerator Draw(Vector2 from, Vector2 to)
    {
        InputFeed.TouchDown(0, from);
        for (int frame = 1; frame <= SwipeFrames; frame++)
        {
            yield return null;
            InputFeed.TouchMove(0, Vector2.Lerp(from, to, frame / (float)SwipeFrames));
        }

        InputFeed.TouchUp(0, to);
        yield return null;
    }
}
