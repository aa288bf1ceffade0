using QvEngine.Layouts;

namespace Game.Board.Effects;

/// <summary>An obstacle or a cover takes a hit: the board pauses for a moment, while the splinters fly on.</summary>
public class QvPuzzleUISimpleWaitRender : TimedEffect, QvPuzzleUIEffect.IWaitRenderProcessorTime
{
    [Bind] private float _waitRenderTime = 0.15f;

    public QvPuzzleUISimpleWaitRender()
        : this(3.5f)
    {
    }

    protected QvPuzzleUISimpleWaitRender(float duration)
        : base(duration)
    {
    }

    public float WaitRenderProcessorTime => _waitRenderTime;
}
