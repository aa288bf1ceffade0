using System.Collections;
using System.Globalization;
using System.Numerics;
using Game.Battle.Flow;
using Game.Board;
using Game.Features.Guilds;
using QvEngine;
using QvEngine.Input;
using QvEngine.Routines;
using Showings.Practice;

namespace Showings;

/// <summary>Plays the player's part for a film, through the same input as a window: nothing is reached that a finger could not reach.</summary>
public sealed class Rehearsal : Component
{
    /// <summary>A screen may still be opening, or wait for the server.</summary>
    private const double Patience = 3;

    private const int RestFrames = 8;

    /// <summary>What comes next, or why that cannot be done yet.</summary>
    public string Waiting { get; private set; } = "";

    /// <summary>Begins to play. The result is destroyed when all is done.</summary>
    public static Rehearsal Begin(IEnumerable<Cue> cues)
    {
        var player = new GameObject("Rehearsal");
        player.KeepAcrossScenes();
        var rehearsal = player.Add<Rehearsal>();
        rehearsal.StartRoutine(rehearsal.Perform([.. cues.OrderBy(static cue => cue.Seconds)]));
        return rehearsal;
    }

    private IEnumerator Perform(Cue[] cues)
    {
        double start = Time.UnscaledNow;
        foreach (var cue in cues)
        {
            string when = $"at {cue.Seconds.ToString(CultureInfo.InvariantCulture)} s";
            Waiting = when;
            while (Time.UnscaledNow - start < cue.Seconds) yield return null;
            double giveUp = Time.UnscaledNow + Patience;
            IEnumerator? action;
            while ((action = Begin(cue, out string problem)) is null)
            {
                Waiting = $"{when}, {problem}";
                if (Time.UnscaledNow >= giveUp) break;
                yield return Wait.Frames(6);
            }

            if (action is null) Log.Error($"Rehearsal: {Waiting}.");
            else yield return action;
        }

        GameObject.Destroy();
    }

    private static IEnumerator? Begin(Cue cue, out string problem)
    {
        problem = "";
        if (cue.Keys.Length > 0) return Press(cue.Keys);
        if (cue.Text is { } text)
        {
            problem = "no field waits for text; tap one first";
            return TextEntry.IsWanted ? Write(text) : null;
        }

        if (FindPlace(cue.From!, out problem) is not { } from) return null;
        if (cue.To is null) return Draw(from, from + cue.Way, cue);
        return FindPlace(cue.To, out problem) is { } to ? Draw(from, to, cue) : null;
    }

    private static Vector2? FindPlace(string what, out string problem)
    {
        if (what.Split(',') is [{ Length: 1 or 2 } x, { Length: 1 or 2 } y] && int.TryParse(x, out int column) && int.TryParse(y, out int row))
        {
            problem = "there is no board on the screen";
            return FindBoard()?.GetBlockCoordPos(column, row);
        }

        var found = ScreenSearch.Find(what, out problem);
        return found == null ? null : found.Transform.ToWorld(found.Transform.Rect.Center);
    }

    private static QVClientPuzzleSystem? FindBoard()
    {
        var practice = Scenes.Find<QvDummyScene>();
        if (practice != null) return practice.Puzzle;
        var guild = Scenes.Find<GuildAttendanceView>();
        if (guild != null && guild.Board != null) return guild.Board;
        var battle = Scenes.Find<IngameScene>();
        return battle != null && battle.StageManager != null ? battle.StageManager.Match3GameSystem as QVClientPuzzleSystem : null;
    }

    private static IEnumerator Press(Key[] keys)
    {
        foreach (var key in keys) InputFeed.KeyDown(key);
        yield return null;
        for (int i = keys.Length - 1; i >= 0; i--)
        {
            InputFeed.KeyUp(keys[i]);
            yield return null;
        }
    }

    private static IEnumerator Write(string text)
    {
        foreach (var letter in text.EnumerateRunes())
        {
            InputFeed.Text(letter.ToString());
            yield return null;
        }
    }

    private static IEnumerator Draw(Vector2 from, Vector2 to, Cue cue)
    {
        InputFeed.TouchDown(0, from);
        int frames = (int)MathF.Round(cue.Length * 60);
        for (int frame = 1; frame <= frames; frame++)
        {
            yield return null;
            InputFeed.TouchMove(0, Vector2.Lerp(from, to, frame / (float)frames));
        }

        for (int frame = 0; cue.Rests && frame < RestFrames; frame++) yield return null;
        InputFeed.TouchUp(0, to);
        yield return null;
    }
}
