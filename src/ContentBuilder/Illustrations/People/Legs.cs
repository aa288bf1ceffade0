using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using SkiaSharp;

namespace ContentBuilder.Illustrations.People;

/// <summary>Legs with their trousers and boots.</summary>
internal static class Legs
{
    public static Action<Stage> Left(Legwear wear) => s => Add(s, "leg2", s.Body.LeftHip, s.Hero.Pose.LeftLeg, wear);

    public static Action<Stage> Right(Legwear wear) => s => Add(s, "leg", s.Body.RightHip, s.Hero.Pose.RightLeg, wear);

    private static void Add(Stage s, string slot, SKPoint hip, Limb limb, Legwear wear) =>
        s.Bend(slot, "root", limb.Joint, "body", hip, c =>
        {
            float wide = s.Hero.Build.Limbs;
            var skin = Studio.SkinTone(s.Hero.Face.Skin);
            using (var leg = Path(hip, limb, wide))
            {
                if (wear.Trousers is { } cloth) c.Cloth(leg, Tone.Of(cloth));
                else c.Skin(leg, skin);
                if (wear.Stripes is { } stripes) Rings(c, leg, hip, limb, Tone.Of(stripes));
            }

            wear.Draw(c, hip, limb, wide);
        });

    private static void Rings(SKCanvas c, SKPath leg, SKPoint hip, Limb limb, Tone t) => c.Inside(leg, () =>
    {
        foreach (var (from, to, count) in new[] { (hip, limb.Joint, 5), (limb.Joint, limb.End, 5) })
            for (int i = 0; i < count; i++)
            {
                SKPoint a = Between(from, to, (i + .1f) / count), b = Between(from, to, (i + .58f) / count);
                using var ring = Sleeve.Band(a, b, 34, 34);
                c.Fade(ring, t.Base, t.Shade);
            }

        Studio.Shade(c, leg, t.Deep.Fade(.45f), 7, .2f);
    });

    private static SKPoint Between(SKPoint from, SKPoint to, float way) => new(from.X + ((to.X - from.X) * way), from.Y + ((to.Y - from.Y) * way));

    /// <summary>Full thigh, narrow knee, a calf that bulges high, slim ankle.</summary>
    private static SKPath Path(SKPoint hip, Limb limb, float wide)
    {
        SKPoint knee = limb.Joint, ankle = limb.End;
        return Ribbon.Of(
            hip.X, hip.Y, 25 * wide,
            hip.X + ((knee.X - hip.X) * .4f), hip.Y + ((knee.Y - hip.Y) * .4f), 23.5f * wide,
            knee.X, knee.Y, 15.5f * wide,
            knee.X + ((ankle.X - knee.X) * .32f), knee.Y + ((ankle.Y - knee.Y) * .32f), 16.5f * wide,
            ankle.X, ankle.Y, 9.5f * wide * limb.Near);
    }
}
