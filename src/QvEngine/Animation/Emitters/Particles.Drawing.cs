/*
 * Turns the live particles into sprites, oldest first, each with an optional ribbon behind it.
 * Step ends with RememberWays, which records screen places in _ways; Draw only reads them. An
 * index means the same particle in _ways and _particles, so Move and Emit shift or clear both
 * together.
 */
using System.Numerics;
using QvEngine.Drawing;
using QvValues;

namespace QvEngine.Animation.Emitters;

/// <summary>Draws the particles and their trails.</summary>
public sealed partial class Particles
{
    /// <summary>Where each particle was in the last steps; empty until trails are wanted.</summary>
    private ParticleWay[] _ways = [];

    private bool ShowsTrails => HasTrails && TrailSprite is not null;

    /// <inheritdoc />
    protected internal override void Draw(DrawList list)
    {
        if (_count == 0) return;
        var world = Transform.WorldMatrix;
        float scale = Ribbon.ScaleOf(world);
        // Particles that stay behind already hold screen places, so the object's matrix must not
        // apply again; their size is multiplied by the scale below instead.
        var space = StaysBehind ? Matrix3x2.Identity : world;
        for (int i = 0; i < _count; i++)
        {
            ref readonly var particle = ref _particles[i];
            float age = particle.Age;
            float size = particle.Size * (SizeOverLife is { } growth ? growth.Evaluate(age) : 1);
            var color = particle.Color * Color * Color.Lerp(Color.White, EndColor, age);
            if (AlphaOverLife is { } fading) color = color.WithAlpha(color.A * fading.Evaluate(age));
            if (size <= 0 || color.A <= 0) continue;

            // Emit can enlarge _particles between steps, before RememberWays enlarges _ways, hence
            // the bound.
            if (ShowsTrails && i < _ways.Length)
                Ribbon.Draw(list, TrailSprite!, _ways[i].Points, new RibbonLook(size * scale * TrailWidth, color, color, Blend), Effect);
            DrawParticle(list, particle, space, StaysBehind ? size * scale : size, color);
        }
    }

    private void DrawParticle(DrawList list, in Particle particle, in Matrix3x2 space, float size, Color color)
    {
        var sprite = Sprite ?? (Sprites.Length == 0 ? null : Sprites[particle.Seed % Sprites.Length]);
        if (sprite is null) return;
        // Size is the height: at size 10 and LengthScale 1, a 40 by 20 sprite becomes 20 long.
        float length = size * LengthScale * sprite.FullSize.X / sprite.FullSize.Y;
        float turn = float.DegreesToRadians(particle.Rotation);
        if (FacesMotion) turn += MathF.Atan2(particle.Velocity.Y, particle.Velocity.X);
        if (Smear > 0) length += particle.Velocity.Length() * Smear;
        // Swings the height between a quarter and the whole, so the picture never vanishes
        // edge-on; Seed shifts the phase.
        if (Tumble > 0) size *= 0.25f + (0.75f * MathF.Abs(MathF.Cos(particle.Seed + (particle.Remaining * Tumble * MathF.Tau))));

        var (sin, cos) = turn == 0 ? (0, 1) : MathF.SinCos(turn);
        var place = new Matrix3x2(cos, sin, -sin, cos, particle.Position.X, particle.Position.Y) * space;
        list.Sprite(sprite, place, new Rect(-length * sprite.Pivot.X, -size * sprite.Pivot.Y, length, size), color, Blend, Effect);
    }

    private void RememberWays()
    {
        if (TrailSprite is null) return;
        if (_ways.Length < _particles.Length) Array.Resize(ref _ways, _particles.Length);
        var space = StaysBehind ? Matrix3x2.Identity : Transform.WorldMatrix;
        for (int i = 0; i < _count; i++)
        {
            // Forgetting at each step keeps a trail that is switched on again from starting at old
            // places.
            if (HasTrails) _ways[i].Add(Vector2.Transform(_particles[i].Position, space));
            else _ways[i].Forget();
        }
    }
}
