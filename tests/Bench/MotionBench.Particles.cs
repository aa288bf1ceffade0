using System.Numerics;
using QvEngine;
using QvEngine.Animation.Emitters;
using QvEngine.Drawing;
using QvValues;

namespace Bench;

/// <summary>More than a whole board that bursts: 2,000 particles from 100 emitters, half of them light; and 200 that draw trails.</summary>
internal static partial class MotionBench
{
    private const int ParticlesEach = 20;

    private static void MeasureParticles()
    {
        Measure("particles moved", false, () => AddEmitters(100, false));
        Measure("particles drawn", true, () => AddEmitters(100, false));
        Measure("trails drawn", true, () => AddEmitters(10, true));
    }

    private static void AddEmitters(int count, bool hasTrails)
    {
        var fading = new Curve(new CurveKey(0, 1, 0, 0), new CurveKey(0.7f, 0.9f, 0, 0), new CurveKey(1, 0, 0, 0));
        for (int i = 0; i < count; i++)
        {
            var emitter = new GameObject("emitter").Add<Particles>();
            emitter.Transform.Position = new Vector2((i % 10 * 60) - 270, (i / 10 * 90) - 400);
            (emitter.Sprite, emitter.TrailSprite) = (Sprite.White, hasTrails ? Sprite.White : null);
            (emitter.Loops, emitter.Prewarms, emitter.Rate, emitter.Life) = (true, true, ParticlesEach * 2, new Between(0.5f));
            (emitter.Speed, emitter.Spin, emitter.Gravity, emitter.Drag) = (new Between(140, 400), new Between(-240, 240), 900, 4);
            (emitter.SizeOverLife, emitter.AlphaOverLife) = (fading, fading);
            emitter.Blend = i % 2 == 0 ? Blend.Normal : Blend.Additive;
        }
    }
}
