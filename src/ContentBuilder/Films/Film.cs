/*
 * Plays shots one after another on a single time line. Draw adds up their lengths to find when
 * each starts, paints the one that covers the asked time, lets the following one melt over it, and
 * darkens both ends of the film. It keeps nothing between calls.
 */
using ContentBuilder.Art;
using ContentBuilder.Figures.Moves;
using SkiaSharp;

namespace ContentBuilder.Films;

/// <summary>Shots that melt into each other, out of the dark and back into it.</summary>
internal sealed class Film(Shot[] shots)
{
    private const float MeltSeconds = .4f, DarkSeconds = .8f;

    private static readonly SKColor Dark = SKColor.Parse("#1A1230");

    public float Seconds { get; } = shots.Sum(static shot => shot.Seconds);

    /// <summary>It has no words, so one file serves every language. Its music in <c>content/Sounds</c> follows the same seconds.</summary>
    public static Film Prologue(MoveBook moves)
    {
        var props = new Props();
        Func<Shot>[] makers = [() => new FriendlyNight(props), () => new Theft(props, moves), () => new GrumpyMeadow(props, moves), () => new NewLamplighter(props, moves)];
        // AsOrdered keeps the shots in story order though they are made in parallel.
        return new Film([.. makers.AsParallel().AsOrdered().Select(static make => make())]);
    }

    public void Draw(SKCanvas c, float time)
    {
        float start = 0;
        foreach (var shot in shots)
        {
            float inShot = time - start;
            if (inShot >= 0 && inShot < shot.Seconds) c.At(0, 0, 1, () => shot.Draw(c, inShot));
            if (inShot is > -MeltSeconds and < 0) MeltIn(c, shot, inShot);
            start += shot.Seconds;
        }
        // The nearer end counts: .2 seconds from it gives 1 - .2 / .8 = .75 darkness.
        float darkness = 1 - (MathF.Min(time, Seconds - time) / DarkSeconds);
        if (darkness > 0) c.DrawColor(Dark.Fade(darkness), SKBlendMode.SrcOver);
    }

    private static void MeltIn(SKCanvas c, Shot shot, float time)
    {
        // A picture of its own lets the whole shot fade as one; at time -.1 it has 1 - .25 = .75
        // of its strength.
        using var next = Shot.NewPicture();
        shot.Draw(next.Canvas, time);
        using var melting = new SKPaint { Color = SKColors.White.Fade(1 + (time / MeltSeconds)) };
        c.DrawSurface(next, 0, 0, melting);
    }
}
