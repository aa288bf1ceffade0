using ContentBuilder.Art;
using ContentBuilder.Kit;

namespace ContentBuilder.Atlases;

/// <summary>Light, dust and crumbs for particles, and the tutorial's hand.</summary>
internal static class EffectSprites
{
    public static IEnumerable<Sprite> All()
    {
        yield return Sprite.Icon("fx_glow", 64, c => c.Halo(0, 0, 50, SkiaSharp.SKColors.White));
        yield return Sprite.Icon("fx_spark", 64, Sparkles.Twinkle);
        yield return Sprite.Icon("fx_ray", 96, Sparkles.Ray);
        yield return Sprite.Icon("fx_ring", 128, Sparkles.Ring);
        yield return Sprite.Icon("fx_smoke", 96, Sparkles.Smoke);
        yield return Sprite.Icon("fx_puff", 64, Sparkles.Puff);
        yield return Sprite.Icon("fx_burst", 320, Sparkles.Burst);
        yield return Sprite.Icon("fx_slash", 160, Sparkles.Slash);
        yield return new Sprite("fx_sweep", 60, 40, c => Sparkles.Sweep(c, 60, 40));
        yield return new Sprite("fx_trail", 120, 20, c => Sparkles.Trail(c, 120, 20)) { Pivot = new(1, .5f) };
        foreach (var e in Enum.GetValues<Element>())
            for (int i = 0; i < 3; i++)
            {
                int kind = i;
                string name = e.ToString().ToLowerInvariant();
                yield return Sprite.Icon($"fx_crumb_{name}_{i + 1}", 24, c => Sparkles.Crumb(c, Palette.Of(e), kind));
                yield return Sprite.Icon($"fx_confetti_{name}_{i + 1}", 24, c => Sparkles.Confetti(c, Palette.Of(e), kind));
            }
        foreach (var (name, tone) in new[] { ("stone", Palette.Stone), ("wood", Palette.Wood), ("leaf", Palette.Green), ("paper", Palette.Cream), ("iron", Palette.Steel) })
            for (int i = 0; i < 3; i++)
            {
                int kind = i;
                yield return Sprite.Icon($"fx_chip_{name}_{i + 1}", 24, c => Sparkles.Crumb(c, tone, kind));
            }
        yield return Sprite.Icon("hand_point", 110, c => Sparkles.Hand(c, pressed: false)) with { Pivot = new(.13f, .13f) };
        yield return Sprite.Icon("hand_tap", 110, c => Sparkles.Hand(c, pressed: true)) with { Pivot = new(.13f, .13f) };
    }
}
