using System.Numerics;
using ContentBuilder.Figures.Moves;
using ContentBuilder.Figures.Puppets;
using QvEngine.Animation.Skeletons;
using SkiaSharp;

namespace ContentBuilder.Figures;

/// <summary>Draws a figure at a moment of one of its animations: for portraits, and for whoever wants to look at it.</summary>
internal sealed class FigurePicture : IDisposable
{
    private readonly PaintedPuppet _painted;
    private readonly SKPaint _normal;
    private readonly SKPaint _light;

    public FigurePicture(Puppet puppet, float density, MoveBook book)
    {
        Grow = puppet.Grow;
        _painted = new PaintedPuppet(puppet, density);
        Data = Figure.Read(Figure.Describe(puppet, _painted, book));
        using var image = SKImage.FromBitmap(_painted.Page);
        var shader = image.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        _normal = new SKPaint { Shader = shader };
        _light = new SKPaint { Shader = shader, BlendMode = SKBlendMode.Plus };
    }

    public SkeletonData Data { get; }

    /// <summary>How much larger than other figures it is shown.</summary>
    public float Grow { get; }

    public SKBitmap Page => _painted.Page;

    public void Dispose()
    {
        _normal.Dispose();
        _light.Dispose();
        _painted.Dispose();
    }

    /// <summary>Draws it with its feet at (0, 0).</summary>
    public void Draw(SKCanvas c, string animation, float time, Func<string, bool>? shows = null)
    {
        foreach (var (attachment, points, color, isLight) in Meshes(animation, time, shows))
        {
            var texels = Array.ConvertAll(attachment.Texels, static texel => new SKPoint(texel.X, texel.Y));
            var tint = (SKColor)new SKColorF(color.R, color.G, color.B, color.A);
            using var vertices = SKVertices.CreateCopy(SKVertexMode.Triangles, points, texels, Enumerable.Repeat(tint, points.Length).ToArray(), attachment.Triangles);
            c.DrawVertices(vertices, SKBlendMode.Modulate, isLight ? _light : _normal);
        }
    }

    /// <summary>Its parts from back to front, each with the places of its points at that moment.</summary>
    public IEnumerable<(Attachment Part, SKPoint[] Points, QvValues.Color Color, bool IsLight)> Meshes(string animation, float time, Func<string, bool>? shows = null)
    {
        var pose = new Pose();
        pose.Rest(Data);
        if (Data.Find(animation) is { } movement) pose.Apply(movement, time, false);
        var bones = new BoneMatrices();
        bones.Read(Data, pose);
        foreach (int slot in pose.Order)
        {
            if (pose.Looks[slot] < 0 || Data.Skins["default"][pose.Looks[slot]] is not { Triangles.Length: > 0 } attachment) continue;
            if (shows is not null && !shows(Data.Slots[slot].Name)) continue;
            var points = new SKPoint[attachment.Points.Length];
            int weight = 0;
            for (int i = 0; i < points.Length; i++)
            {
                var place = Vector2.Zero;
                if (attachment.Weights.Length == 0) place = Follow(Data.Slots[slot].Bone, attachment.Points[i]);
                else
                    for (; weight < attachment.WeightEnds[i]; weight++) place += Follow(attachment.Weights[weight].Bone, attachment.Points[i]) * attachment.Weights[weight].Weight;
                points[i] = new SKPoint(place.X, -place.Y);
            }

            yield return (attachment, points, pose.Color(slot), Data.Slots[slot].IsLight);
        }

        Vector2 Follow(int bone, Vector2 point) => Vector2.Transform(point, Data.FromRest[bone] * bones.All[bone]);
    }
}
