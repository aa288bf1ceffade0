namespace QvCore.Puzzle.Common;

/// <summary>The ripple that is played around a hit.</summary>
public enum QVIngameRenderVirtualPosEffectType
{
    None = 0,
    Circle = 1,
    Around = 2,
    StripeX = 3,
    StripeY = 4,
}
