using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using ContentBuilder.Illustrations.Things;
using SkiaSharp;

namespace ContentBuilder.Illustrations.People;

/// <summary>Arms with their sleeves, hands and what they hold.</summary>
internal static class Arms
{
    public static Action<Stage> Left(Sleeve sleeve, Hand hand, Held? held = null) => s => Add(s, "arm2", s.Body.LeftShoulder, s.Hero.Pose.LeftArm, sleeve, hand, held, true);

    public static Action<Stage> Right(Sleeve sleeve, Hand hand, Held? held = null) => s => Add(s, "arm", s.Body.RightShoulder, s.Hero.Pose.RightArm, sleeve, hand, held, false);

    private static void Add(Stage s, string joint, SKPoint shoulder, Limb limb, Sleeve sleeve, Hand hand, Held? held, bool isLeft)
    {
        var skin = Studio.SkinTone(s.Hero.Face.Skin);
        var palm = sleeve.Glove is { } glove ? Tone.Of(glove) : skin;
        float wide = s.Hero.Build.Limbs, size = 1.1f * limb.Near * MathF.Sqrt(wide);
        float turn = MathF.Atan2(limb.EndY - limb.Y, limb.EndX - limb.X) + (limb.Turn * MathF.PI / 180);
        SKPoint grip = new(limb.EndX + (MathF.Cos(turn) * 17 * size), limb.EndY + (MathF.Sin(turn) * 17 * size));
        bool isSeamless = sleeve.Pauldron is null && !sleeve.HasSeam;
        s.Add(joint, joint, c =>
        {
            // A hand that comes near lies before its sleeve, another one sticks out of it.
            bool isNear = limb.Near > 1.12f;
            if (sleeve.Color is null || sleeve.Reach < 1)
            {
                using var arm = Path(shoulder, limb, 12.5f * wide, 10 * wide, 7.4f * wide * limb.Near);
                c.Skin(arm, skin);
            }

            if (isNear) sleeve.Draw(c, shoulder, limb, wide);
            if (held is { IsOnTop: false }) held.Draw(c, grip.X, grip.Y);
            DrawHand(c);
            if (!isNear) sleeve.Draw(c, shoulder, limb, wide);
            if (isSeamless) Join(c, shoulder, s.Body.At(isLeft ? -27 : 27, 27), sleeve.Color is { } cloth ? Tone.Of(cloth) : skin, (sleeve.Color is null ? 12.5f : 14.5f) * wide);
            if (held is { IsOnTop: true }) held.Draw(c, grip.X, grip.Y);
        }, seam: isSeamless ? shoulder : null);

        void DrawHand(SKCanvas c)
        {
            c.At(limb.EndX, limb.EndY, size, () => HandPainter.Draw(c, hand, palm), (turn * 180 / MathF.PI) - 90, isLeft);
            if (sleeve.Glove is not null) return;

            // No line between wrist and hand.
            float dx = (limb.X - limb.EndX) * .07f, dy = (limb.Y - limb.EndY) * .07f, r = (7.4f * wide * limb.Near) - .7f;
            c.Flat(Ribbon.Of(limb.EndX + dx, limb.EndY + dy, r, limb.EndX - (dx * .8f), limb.EndY - (dy * .8f), r), Ink.Mix(palm.Base, palm.Light, .12f), .3f);
        }
    }

    /// <summary>Covers the line that would cut the arm off the body.</summary>
    private static void Join(SKCanvas c, SKPoint shoulder, SKPoint chest, Tone t, float wide)
    {
        var color = Ink.Mix(t.Base, t.Light, .1f);
        float dx = chest.X - shoulder.X, dy = chest.Y - shoulder.Y, way = wide * .96f / MathF.Max(1, MathF.Sqrt((dx * dx) + (dy * dy)));
        SKPoint line = new(shoulder.X + (dx * way), shoulder.Y + (dy * way));
        using var patch = Ribbon.Of(shoulder.X, shoulder.Y, wide - 1.2f, chest.X, chest.Y, wide * .74f);
        using var melt = new SKPaint
        {
            IsAntialias = true,
            Shader = SKShader.CreateRadialGradient(line, wide * 1.02f, [color, color, color.Fade(0)], [0, .5f, 1], SKShaderTileMode.Clamp),
        };
        c.DrawPath(patch, melt);
    }

    /// <summary>The outline of an arm or leg from its root over the joint to its end.</summary>
    public static SKPath Path(SKPoint root, Limb limb, float top, float middle, float end)
    {
        SKPoint joint = limb.Joint, tip = limb.End;
        return Ribbon.Of(
            root.X, root.Y, top,
            root.X + ((joint.X - root.X) * .55f), root.Y + ((joint.Y - root.Y) * .55f), (top + middle) * .5f,
            joint.X, joint.Y, middle,
            joint.X + ((tip.X - joint.X) * .4f), joint.Y + ((tip.Y - joint.Y) * .4f), MathF.Max(middle, end) * 1.02f,
            tip.X, tip.Y, end);
    }
}
