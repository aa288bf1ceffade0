/*
 * Tells the theft along one row of moments that the actor's script, the light and the wick all
 * read. Draw fades from the lit hill to the dark one as the wick leaves the flame, then hands over
 * from DrawWick to DrawPieces when it breaks. The hill pictures are painted in advance, and the
 * rest follows from the time, so a picture needs no earlier one.
 */
using ContentBuilder.Art;
using ContentBuilder.Figures.Moves;
using ContentBuilder.Scenes;
using QvEngine;
using SkiaSharp;

namespace ContentBuilder.Films;

/// <summary>Old Hush cannot sleep. He draws the wick out of the lantern, knocks it to pieces, and dozes off at last.</summary>
internal sealed class Theft(Props props, MoveBook moves) : Shot
{
    /// <summary>
    /// Their order matters: the wick flies from LightGoes to Swings, waits at Held until Breaks,
    /// and only then bursts.
    /// </summary>
    private const float Arrives = 2, Winces = 2.4f, Conjures = 3.1f, LightGoes = 4.1f, Swings = 5.7f, Breaks = 6.5f, Yawns = 7.2f;
    private const int Pieces = 7;

    private static readonly SKPoint Flame = new(540, 470), Held = new(520, 1060), Moon = new(150, 220);
    private static readonly (float, string)[] Script = [(-1, "run"), (Arrives, "idle"), (Winces, "hit"), (Conjures, "skill"), (Swings, "attack"), (Yawns, "fall")];

    private readonly Actor _hush = new("Old Hush", 2.15f, moves);
    private readonly Cel _dark = Cel.Backdrop(static c => Props.AtNight(c, PaintHill(isLit: false), 280, Moon));
    /// <summary>
    /// Night lies under the lamplight here as well, so fading this picture out leaves the same sky
    /// and moon behind.
    /// </summary>
    private readonly Cel _lit = Cel.Backdrop(static c =>
    {
        var day = PaintHill(isLit: true);
        Props.AtNight(c, day, 280, Moon);
        Props.InLamplight(c, day, new SKPoint(540, 700), 560);
    });
    private readonly Cel _snore = Cel.Around(50, 1.2f, static c => c.Title("z", 0, 0, 76, SKColors.White, Palette.Ink));

    public override float Seconds => 10;

    public override void Draw(SKCanvas c, float time)
    {
        float light = 1 - Part(time, LightGoes, LightGoes + .6f), jolt = time < Breaks ? 0 : 1 - Part(time, Breaks, Breaks + .5f);
        Zoom(c, 340, 900, 1.02f + (.07f * Ease.InOutSine(Part(time, 0, Seconds))));
        c.Translate(0, 12 * jolt * MathF.Sin(time * 70));
        if (light < 1) _dark.Draw(c);
        _lit.Draw(c, light);
        props.Glow.Draw(c, Flame, 3.2f + (.2f * MathF.Sin(time * 3)), .45f * light);

        // The walk ends at Arrives, as the run in the script does, so he does not slide on while
        // standing.
        var feet = new SKPoint(float.Lerp(-240, 220, Ease.OutSine(Part(time, 0, Arrives))), 1130);
        _hush.Draw(c, feet, time, Ink.Mix(Props.Lamplight, Props.Moonlight, Part(time, Breaks, Breaks + .8f)), Script);
        if (time is > LightGoes and < Breaks) DrawWick(c, time);
        if (time > Breaks) DrawPieces(c, time - Breaks);
        props.Burst(c, Flame, 170, Part(time, LightGoes, LightGoes + .7f));
        props.Burst(c, Held, 340, Part(time, Breaks, Breaks + .8f));
        for (int i = 0; i < 3; i++)
        {
            // Three letters rise .4 seconds apart for 1.8 seconds each; the last would end at
            // 10.7, so the shot leaves it on its way.
            float part = Part(time, 8.1f + (i * .4f), 9.9f + (i * .4f));
            _snore.Draw(c, new SKPoint(400 + (70 * part) + (12 * MathF.Sin(part * 8)), 760 - (230 * part)), .5f + (.7f * part), MathF.Sin(part * MathF.PI) * 1.5f, 14);
        }
    }

    private static Cel PaintHill(bool isLit) => Cel.Backdrop(c =>
    {
        // Painted from far to near, since later parts cover earlier ones: sky, clouds, hill,
        // lantern, then the bushes in front.
        Scenery.Sky(c, new SKRect(0, 0, Width, Height), Moon.X, Moon.Y);
        Scenery.Cloud(c, 210, 420, .9f, .3f);
        Scenery.Island(c, 110, 640, .7f, .5f);
        Scenery.CloudSea(c, 760, 140, 90, 5, .5f);
        Scenery.CloudSea(c, 850, 220, 120, 8, .25f);
        Scenery.Hill(c, "M-60,1040 C160,960 380,930 560,930 C660,930 740,950 800,970 L800,1320 L-60,1320Z", Scenery.Meadow);
        Scenery.Turf(c, new SKRect(0, 1020, Width, Height), 11, 70);
        Scenery.Tree(c, 380, 965, .7f, "#FF9CC6");
        c.At(Flame.X, 985, 1.75f, () => Landmarks.GreatLantern(c, isLit));
        c.At(Flame.X, 985, 1.5f, () =>
        {
            Town.Door(c, 0, 2, 40, 60);
            Town.Skirt(c, -60, 60, 5);
        });
        foreach (var (x, y, size) in new[] { (680f, 1020f, 1.1f), (40f, 1290f, 1.9f), (660f, 1300f, 2.1f) }) Scenery.Bush(c, x, y, size);
    });

    private void DrawWick(SKCanvas c, float time)
    {
        SKPoint At(float moment) => Arc(Flame, Held, 190, Ease.InOutSine(Part(moment, LightGoes, Swings))) + new SKPoint(0, 8 * MathF.Sin(moment * 6));
        // The tail shows where the wick was up to .35 seconds before, shrinking from .59 to .15.
        for (int i = 1; i <= 5; i++) props.Twinkle.Draw(c, At(time - (i * .07f)) + new SKPoint(26 * MathF.Sin(i * 2.4f), 0), .7f - (i * .11f));
        props.Wick.Draw(c, At(time), 1.9f, turn: 8 * MathF.Sin(time * 7));
    }

    private void DrawPieces(SKCanvas c, float time)
    {
        for (int i = 0; i < Pieces; i++)
        {
            // Targets run from x -160 to 740, so the outermost pieces leave the picture on both
            // sides.
            var far = new SKPoint(-160 + (i * 150), 120 + (420 * Scatter(i, 3)));
            float part = Ease.OutSine(Part(time, 0, 1.5f + (.6f * Scatter(i, 4))));
            // Max holds the tail at Held, where the flight starts; a negative part would put
            // sparks on the wrong side of it.
            for (int tail = 1; tail <= 4; tail++) props.Twinkle.Draw(c, Arc(Held, far, 300, MathF.Max(0, part - (tail * .035f))), (.6f - (tail * .1f)) * (1 - part));
            // The root keeps a piece large for long: at part .75 it still has half its size.
            props.Wick.Draw(c, Arc(Held, far, 300, part), 1.1f * MathF.Sqrt(1 - part), turn: part * 500);
        }
    }
}
