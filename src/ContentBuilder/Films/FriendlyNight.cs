/*
 * Paints the lit town at night once into a cel, then draws it for each picture with a pulsing glow
 * and a stream of glims over it. A glim's place follows from its index and the time alone, so no
 * state passes from picture to picture.
 */
using QvEngine;
using SkiaSharp;

namespace ContentBuilder.Films;

/// <summary>As it was for a hundred years: glims bubble out of the cobbles and drift up into the Great Lantern.</summary>
internal sealed class FriendlyNight(Props props) : Shot
{
    private const int GlimCount = 24;
    private const float RiseSeconds = 4.4f;

    private readonly Cel _town = Cel.Backdrop(static c =>
    {
        var day = Props.PaintTown(isLit: true);
        Props.AtNight(c, day, 420, Props.TownSun);
        Props.InLamplight(c, day, new SKPoint(360, 780), 560);
        Props.InLamplight(c, day, Props.TownFlame, 190);
    });

    public override float Seconds => 5;

    public override void Draw(SKCanvas c, float time)
    {
        Zoom(c, 360, 260, 1 + (.3f * Ease.InOutSine(Part(time, 0, 5.4f))));
        _town.Draw(c);
        props.Glow.Draw(c, Props.TownFlame, 2.3f + (.15f * MathF.Sin(time * 3)), .5f);
        for (int i = 0; i < GlimCount; i++)
        {
            // Spreads the glims over the way: glim 12 of 24 starts at .5, and after 4.4 seconds it
            // is back there.
            float part = ((time / RiseSeconds) + ((float)i / GlimCount)) % 1;
            var ground = new SKPoint(60 + (600 * Scatter(i, 1)), 1000 + (260 * Scatter(i, 2)));
            float sway = 26 * MathF.Sin((part * 9) + i) * (1 - part);
            var place = new SKPoint(float.Lerp(ground.X, Props.TownFlame.X, Ease.InCubic(part)) + sway, float.Lerp(ground.Y, Props.TownFlame.Y, Ease.InOutSine(part)));
            // Size is 0 at both ends of the way, which hides the jump from the flame back to the
            // ground.
            float size = Ease.OutBack(Part(part, 0, .12f)) * float.Lerp(.62f, .22f, part) * (1 - Part(part, .9f, 1));
            props.Glims[i % props.Glims.Length].Draw(c, place, size, turn: sway);
        }
    }
}
