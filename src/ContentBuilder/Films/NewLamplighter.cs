/*
 * Brings five actors into the dark town, lets four glims rise, swaps two of them so that three
 * reds stand in a row, and bursts the reds as day breaks. Draw handles town and troop and leaves
 * the glims to DrawMatch. Both follow the moment Bursts, so moving it shifts the bursts, the
 * daylight and the win poses together.
 */
using ContentBuilder.Art;
using ContentBuilder.Figures.Moves;
using QvEngine;
using SkiaSharp;

namespace ContentBuilder.Films;

/// <summary>
/// The troop gathers in the dark town. Three glims of a kind meet, and it is morning. Out of their light comes the game's name, which the
/// game itself lays over the film in the player's language: <c>content/Layouts/Parts/FilmLayer.xml</c>.
/// </summary>
internal sealed class NewLamplighter(Props props, MoveBook moves) : Shot
{
    private const float Swaps = 2, Bursts = 2.5f, GlimGap = 150;

    private static readonly SKPoint Match = new(360, 560);

    private readonly (Cel Day, Cel Night) _town = ByDayAndNight(Props.PaintTown(isLit: false));
    private readonly (Actor Actor, SKPoint Feet)[] _troop =
    [
        (new("Moss", .85f, moves), new(255, 1010)),
        (new("Bolt", .85f, moves), new(470, 1010)),
        (new("Drip", 1.05f, moves), new(115, 1150)),
        (new("Nyx", 1, moves), new(610, 1150)),
        (new("Pepper", 1.15f, moves), new(360, 1230)),
    ];

    public override float Seconds => 8;

    public override void Draw(SKCanvas c, float time)
    {
        float day = Ease.OutSine(Part(time, Bursts, Bursts + .7f));
        Zoom(c, 360, 900, 1.08f - (.08f * Ease.OutSine(Part(time, 0, 6))));
        // Once day is 1 the day picture covers the night one, so the night is skipped.
        if (day < 1) _town.Night.Draw(c);
        _town.Day.Draw(c, day);
        for (int i = 0; i < _troop.Length; i++)
        {
            var (actor, feet) = _troop[i];
            bool fromRight = feet.X > 360;
            // They come from the side they stand on: Bolt, at 470, starts at 990 and runs in from
            // .04 to 1.14 seconds.
            float arrives = 1 + (i * .14f), x = float.Lerp(feet.X + (fromRight ? 520 : -520), feet.X, Ease.OutSine(Part(time, arrives - 1.1f, arrives)));
            actor.Draw(c, feet with { X = x }, time, Ink.Mix(Props.Moonlight, SKColors.White, day), [(-1, "run"), (arrives, "idle"), (Bursts + .1f + (i * .07f), "win")], fromRight);
        }

        DrawMatch(c, time);
    }

    private static (Cel, Cel) ByDayAndNight(Cel day) => (day, Cel.Backdrop(c => Props.AtNight(c, day, 170, Props.TownSun)));

    private void DrawMatch(SKCanvas c, float time)
    {
        // swap goes from 0 to 1 in .3 seconds: blue sinks out of the row by it while the lower red
        // rises into its place.
        float swap = Ease.InOutCubic(Part(time, Swaps, Swaps + .3f)), swell = 1 + (.25f * Part(time, Bursts - .15f, Bursts));
        (Element Kind, float X, float Y)[] glims = [(Element.Red, -1, 0), (Element.Red, 1, 0), (Element.Blue, 0, swap), (Element.Red, 0, 1 - swap)];
        for (int i = 0; i < glims.Length; i++)
        {
            var (kind, x, y) = glims[i];
            // The fourth glim starts at .7 + 3 * .16 = 1.18 and has arrived at 1.78, before the
            // swap at 2.
            float rise = Ease.OutBack(Part(time, .7f + (i * .16f), 1.3f + (i * .16f)));
            var place = Match + new SKPoint(x * GlimGap, (y * GlimGap) + (260 * (1 - rise)));
            // The kind serves as index into Glims, which holds only while the Element values count
            // up from 0 without gaps.
            if (kind != Element.Red) props.Glims[(int)kind].Draw(c, place, 1.3f * rise * (1 - Part(time, Bursts, Bursts + .3f)));
            else if (time < Bursts) props.Glims[(int)kind].Draw(c, place, 1.3f * rise * swell);
            else props.Burst(c, place, 300, Part(time, Bursts, Bursts + .9f));
        }
    }
}
