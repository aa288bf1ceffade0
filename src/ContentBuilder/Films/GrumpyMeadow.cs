/*
 * Shows a night meadow into which the wick falls, timed around the moment it lands. The
 * constructor paints the meadow once and derives a dark and a lamplit picture from it; Draw fades
 * the lamplit one in, shakes the view, and works out the creatures and the wick from the time
 * alone.
 */
using ContentBuilder.Art;
using ContentBuilder.Figures.Moves;
using ContentBuilder.Scenes;
using QvEngine;
using SkiaSharp;

namespace ContentBuilder.Films;

/// <summary>A piece of the wick drops among sleeping creatures, and now it is they who cannot sleep.</summary>
internal sealed class GrumpyMeadow : Shot
{
    private const float Lands = 1.25f;

    private static readonly SKPoint Crater = new(360, 930);

    private readonly Props _props;
    private readonly Cel _dark, _light;
    private readonly (Actor Actor, SKPoint Feet)[] _sleepers;

    public GrumpyMeadow(Props props, MoveBook moves)
    {
        var day = Cel.Backdrop(static c => c.At(-80, 0, 1, () => TownGround.PaintOutside(c)));
        _props = props;
        _dark = Cel.Backdrop(c => Props.AtNight(c, day, 380, new SKPoint(150, 150)));
        _light = Cel.Backdrop(c => Props.InLamplight(c, day, Crater, 480));
        _sleepers =
        [
            (new("Grumblecap", 1.2f, moves), new(170, 890)),
            (new("Snorefox", 1.2f, moves), new(540, 890)),
            (new("Jelly", 1.4f, moves), new(190, 1150)),
            (new("Nutkin", 1.4f, moves), new(520, 1170)),
        ];
    }

    public override float Seconds => 5;

    public override void Draw(SKCanvas c, float time)
    {
        // Light begins .2 seconds before the landing and is full .1 after it. The jolt jumps to 1
        // on landing and dies away within .4 seconds.
        float light = Part(time, Lands - .2f, Lands + .1f), jolt = time < Lands ? 0 : 1 - Part(time, Lands, Lands + .4f);
        Zoom(c, Crater.X, Crater.Y, 1.02f + (.08f * Ease.OutSine(Part(time, 0, Seconds))));
        c.Translate(0, 10 * jolt * MathF.Sin(time * 70));
        _dark.Draw(c);
        _light.Draw(c, light);
        for (int i = 0; i < _sleepers.Length; i++)
        {
            // The index staggers the creatures: the last of the four is hit at 1.25 + 3 * .05 =
            // 1.4 seconds and starts its skill at 2.2 + 3 * .31 = 3.13.
            var (actor, feet) = _sleepers[i];
            (float, string)[] script = [(-9, "fall"), (Lands + (i * .05f), "hit"), (Lands + .55f, "idle"), (2.2f + (i * .31f), "skill"), (3.9f + (i * .2f), "run")];
            actor.Draw(c, feet, time, Ink.Mix(Props.Moonlight, Props.Lamplight, light), script, flip: feet.X > Crater.X);
        }

        // Part stays at 1 after the landing, so the arc rests on the crater while the sine adds
        // one hop of 60.
        SKPoint At(float moment) => Arc(new SKPoint(800, -60), Crater, 60, Ease.InSine(Part(moment, 0, Lands))) - new SKPoint(0, 60 * MathF.Sin(MathF.PI * Part(moment, Lands, Lands + .4f)));
        for (int i = 1; i <= 6 && time < Lands; i++) _props.Twinkle.Draw(c, At(time - (i * .035f)), .9f - (i * .12f));
        _props.Wick.Draw(c, At(time), 1.4f + (.06f * MathF.Sin(time * 9)), turn: 6 * MathF.Sin(time * 7));
        _props.Burst(c, Crater, 260, Part(time, Lands, Lands + .7f));
    }
}
