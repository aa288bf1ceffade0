using SkiaSharp;

namespace QvEngine.Drawing;

/// <summary>Putting the collected steps onto a picture.</summary>
public sealed partial class DrawList
{
    private static readonly SKPaint LayerPaint = new();
    private static readonly SKPaint InsidePaint = new() { BlendMode = SKBlendMode.DstIn };
    private static readonly SKPaint OutsidePaint = new() { BlendMode = SKBlendMode.DstOut };

    /// <summary>Draws all steps. The canvas must already turn units into pixels.</summary>
    internal void Replay(SKCanvas canvas)
    {
        QvValues.Rect? clip = null;
        for (int i = 0; i < _count; i++)
        {
            var step = _steps[i];
            if (step.Kind != StepKind.Triangles)
            {
                if (clip is not null) canvas.Restore();
                clip = null;
                if (step.Kind == StepKind.EndLayer)
                {
                    canvas.Restore();
                    canvas.Restore();
                    continue;
                }

                canvas.Save();
                canvas.ClipRect(ToSkia(step.Bounds));
                canvas.SaveLayer(step.Kind switch { StepKind.BeginShape => InsidePaint, StepKind.BeginHoles => OutsidePaint, _ => LayerPaint });
                continue;
            }

            if (step.Clip != clip)
            {
                if (clip is not null) canvas.Restore();
                clip = step.Clip;
                if (clip is { } bounds)
                {
                    canvas.Save();
                    canvas.ClipRect(ToSkia(bounds));
                }
            }

            DrawStep(canvas, step);
        }

        if (clip is not null) canvas.Restore();
    }

    /// <summary>Draws one batch, whatever its clip is.</summary>
    internal void DrawStep(SKCanvas canvas, DrawStep step) =>
        SkiaVertices.Draw(canvas, step.Texture!.Paint(Renderer.Gpu, step.Effect, step.HasLight, step.Level), step.Positions, step.Texels, step.Colors, step.Indices);

    private static SKRect ToSkia(QvValues.Rect rect) => new(rect.X, rect.Y, rect.MaxX, rect.MaxY);
}
